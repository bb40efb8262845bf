import type { CDPSession, Page } from '@playwright/test';
import { expect } from '../support/test';

/** A camera, and the system's three buttons. */
const Sides = { left: 44, right: 48 };

const Touchable =
  'a, button, input, textarea, video, iframe, [role=button], [role=link], [role=tab], [role=slider]';

const controlsAtTheSides = (page: Page) =>
  page.evaluate(
    ({ left, right, selector }) =>
      Array.from(document.querySelectorAll(selector)).flatMap((control) => {
        const box = control.getBoundingClientRect();
        const isCovered = box.left < left || box.right > innerWidth - right;
        const middle = document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
        return isCovered && control.contains(middle) ? [control.ariaLabel ?? control.textContent] : [];
      }),
    { ...Sides, selector: Touchable },
  );

/** Turns the phone on its side and back. */
export async function expectClearOfSides(page: Page, devTools: CDPSession) {
  const upright = page.viewportSize()!;
  const setInsets = (insets: object) => devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
  await setInsets(Sides);
  await page.setViewportSize({ width: upright.height, height: upright.width });
  await expect.poll(() => controlsAtTheSides(page), 'beneath the camera or the buttons').toEqual([]);
  await setInsets({});
  await page.setViewportSize(upright);
}
