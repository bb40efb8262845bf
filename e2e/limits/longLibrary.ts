import type { Page } from '@playwright/test';
import { list } from '../library/browse';

/** The service's largest pages, so that 5,000 rows take 50 requests instead of 250. */
export const askForLargePages = (page: Page) =>
  page.route('**/core-bff-v2/', (route) =>
    route.continue({
      postData: route.request().postData()?.replace('"first":20,"after"', '"first":100,"after"'),
    }),
  );

/** Goes to the end of the list again and again, until it is the seeded library's last row. Gives the most rows met in the page. */
export function readToTheEnd(page: Page) {
  return list(page).evaluate(async (scroller) => {
    let mostRows = 0;
    while (!scroller.textContent.includes('Track 39')) {
      scroller.scrollTop = scroller.scrollHeight;
      await new Promise(requestAnimationFrame);
      mostRows = Math.max(mostRows, scroller.querySelectorAll('[data-testid="library-row"]').length);
    }
    return mostRows;
  });
}

export async function measureMemory(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('HeapProfiler.collectGarbage');
  await browser.send('HeapProfiler.collectGarbage');
  const { usedSize } = await browser.send('Runtime.getHeapUsage');
  const { nodes } = await browser.send('Memory.getDOMCounters');
  await browser.detach();
  return { kilobytes: usedSize / 1000, nodes };
}
