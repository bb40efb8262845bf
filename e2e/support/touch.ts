import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

export async function centreOf(target: Locator): Promise<Point> {
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/**
 * A finger that goes down at the first point and leaves at the last, as the browser gets it from a screen. With
 * several points in a step, as many fingers.
 */
export async function touch(page: Page, ...path: (Point | Point[])[]) {
  const screen = await page.context().newCDPSession(page);
  for (const [step, points] of path.entries())
    await screen.send('Input.dispatchTouchEvent', {
      type: step ? 'touchMove' : 'touchStart',
      touchPoints: [points].flat().map((point, id) => ({ ...point, id })),
    });
  // A finger that leaves while it moves throws the page, and the browser takes the next tap to stop that.
  if (path.length > 1) await page.waitForTimeout(100);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

async function tapTwice(this: Locator) {
  await this.tap({ trial: true });
  const { x, y } = await centreOf(this);
  const screen = this.page().touchscreen;
  await screen.tap(x, y);
  await screen.tap(x, y);
}

/** Makes each click of a journey a tap, until what it gives is called. A right or a long click stays a mouse's. */
export function pressWithFinger(page: Page) {
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator;
  const { click, dblclick } = locators;
  locators.click = function (this: Locator, options) {
    return options?.button || options?.delay ? click.call(this, options) : this.tap(options);
  };
  locators.dblclick = tapTwice;
  return () => void Object.assign(locators, { click, dblclick });
}
