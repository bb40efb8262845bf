import type { Page } from '@playwright/test';

type Props = { uniqueKey?: string; state?: { routeNames?: string[] } };
type Fiber = { child: Fiber | null; sibling: Fiber | null; memoizedProps: Props | null };

/** What React holds right now, shown or not: the key of each sheet, and the screens that each navigator knows. */
export const readMounted = (page: Page) =>
  page.evaluate(() => {
    const mounted = { sheetKeys: [] as string[], screenNames: [] as string[] };
    function walk(first: Fiber | null, enclosingSheet?: string) {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        const { uniqueKey = enclosingSheet, state } = fiber.memoizedProps ?? {};
        if (uniqueKey && uniqueKey !== enclosingSheet) mounted.sheetKeys.push(uniqueKey);
        mounted.screenNames.push(...(state?.routeNames ?? []));
        walk(fiber.child, uniqueKey);
      }
    }
    const [, root] = Object.entries(document.getElementById('root')!).find(([key]) =>
      key.startsWith('__reactContainer'),
    )!;
    walk(root.stateNode.current);
    return mounted;
  });
