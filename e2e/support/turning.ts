import type { Page } from '@playwright/test';
import { Phone } from './devices';

/** The system's bar, the camera and the three buttons, which a turn takes from the phone's ends to its sides. */
export const Insets = {
  upright: { top: 44, bottom: 48 },
  sideways: { top: 24, left: 44, right: 48 },
};

export async function hold(page: Page, way: keyof typeof Insets) {
  const { width, height } = Phone.viewport;
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: Insets[way] });
  await page.setViewportSize(way === 'upright' ? { width, height } : { width: height, height: width });
  // The application learns of its insets only after its size, and what it drew meanwhile could pass for right.
  await page.waitForTimeout(300);
}
