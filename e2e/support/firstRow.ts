import type { Page } from '@playwright/test';

const Marker = 'First row at ';

/** Once for a page, before it is opened. */
export const watchFirstRow = (page: Page) =>
  page.addInitScript((marker) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[data-testid="library-row"]')) return;
      console.log(marker + performance.now());
      observer.disconnect();
    });
    observer.observe(document, { subtree: true, childList: true });
  }, Marker);

/** By the page's own clock. The page tells it: asking would compile Playwright's helpers in the middle of the launch. */
export async function timeToFirstRow(page: Page, open: () => Promise<unknown>) {
  const told = page.waitForEvent('console', (message) => message.text().startsWith(Marker));
  const [message] = await Promise.all([told, open()]);
  return Number(message.text().slice(Marker.length));
}
