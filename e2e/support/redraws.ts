import type { Page } from '@playwright/test';

type Fiber = {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  stateNode: unknown;
};

/** One component that React drew again, told by the first element it shows. */
export type Redraw = { text: string; testIds: string[]; rowText?: string };

/** Runs in the page: React reports every commit to this hook, in release builds too. */
function record() {
  const PerformedWork = 1;
  const ComponentTags = [0, 1, 11, 15];
  const redraws: Redraw[] = [];

  function firstElement(fiber: Fiber | null): Element | undefined {
    for (let each = fiber; each; each = each.sibling) {
      const element = each.stateNode instanceof Element ? each.stateNode : firstElement(each.child);
      if (element) return element;
    }
    return undefined;
  }

  function describe(element: Element | undefined): Redraw {
    const testIds = [];
    for (let each = element; each; each = each.parentElement ?? undefined)
      testIds.push(each.getAttribute('data-testid'));
    const rowText = element?.closest('[data-testid$="-row"]')?.textContent ?? undefined;
    return {
      text: element?.textContent?.slice(0, 80) ?? '',
      testIds: testIds.filter((id) => id !== null),
      rowText,
    };
  }

  function walk(fiber: Fiber) {
    if (!fiber.alternate) return;
    if (ComponentTags.includes(fiber.tag) && fiber.flags & PerformedWork)
      redraws.push(describe(firstElement(fiber.child)));
    if (fiber.child === fiber.alternate.child) return;
    for (let child = fiber.child; child; child = child.sibling) walk(child);
  }

  Object.assign(window, {
    redraws,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => walk(root.current),
    },
  });
}

declare const redraws: Redraw[];

/** Call before the page opens. Gives a function that lists what was redrawn while its action ran. */
export async function watchRedraws(page: Page) {
  await page.addInitScript(record);
  return async (action: () => Promise<unknown>) => {
    await page.evaluate(() => void redraws.splice(0));
    await action();
    return page.evaluate(() => redraws);
  };
}
