import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

export async function centreOf(target: Locator): Promise<Point> {
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** A finger that goes down at the first point and leaves at the last, as the browser gets it from a screen. */
export async function touch(page: Page, ...path: Point[]) {
  const screen = await page.context().newCDPSession(page);
  for (const [step, point] of path.entries())
    await screen.send('Input.dispatchTouchEvent', {
      type: step ? 'touchMove' : 'touchStart',
      touchPoints: [point],
    });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
