import type { Page } from '@playwright/test';

/** The second half of a double tap, on whatever lies there once the text has come or gone. */
export const tapAgain = (
  page: Page,
  place: { x: number; y: number },
  when: { text: string; isShown: boolean },
) =>
  page.evaluate(
    ([{ x, y }, { text, isShown }]) => {
      const watcher = new MutationObserver(() => {
        if (document.body.innerText.includes(text) !== isShown) return;
        watcher.disconnect();
        setTimeout(() => (document.elementFromPoint(x, y) as HTMLElement).click(), 100);
      });
      watcher.observe(document.body, { subtree: true, childList: true });
    },
    [place, when] as const,
  );
