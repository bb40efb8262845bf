/*
 * Checks that no control lies beneath the insets at the sides while the page is held sideways. The
 * page collects the labels of the offending controls, the test polls until there are none, and
 * then the page is turned upright again for whatever follows.
 */
import type { Page } from '@playwright/test';
import { expect } from '../support/test';
import { hold, Insets } from '../support/turning';

const Touchable =
  'a, button, input, textarea, video, iframe, [role=button], [role=link], [role=tab], [role=slider]';

const controlsAtTheSides = (page: Page) =>
  page.evaluate(
    ({ left, right, selector }) =>
      Array.from(document.querySelectorAll(selector)).flatMap((control) => {
        const box = control.getBoundingClientRect();
        const isCovered = box.left < left || box.right > innerWidth - right;
        // A control counts only if its middle can be hit. Behind another element or outside the
        // viewport, the point yields something else or null, and contains(null) is false.
        const middle = document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
        return isCovered && control.contains(middle) ? [control.ariaLabel ?? control.textContent] : [];
      }),
    { ...Insets.sideways, selector: Touchable },
  );

export async function expectClearOfSides(page: Page) {
  await hold(page, 'sideways');
  await expect.poll(() => controlsAtTheSides(page), 'beneath the camera or the buttons').toEqual([]);
  await hold(page, 'upright');
}
