import { expect, type Page } from '@playwright/test';

export const storedValues = (page: Page) =>
  page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));

export const storedFiles = (page: Page) =>
  page.evaluate(async () => {
    async function filesIn(folder: FileSystemDirectoryHandle): Promise<string[]> {
      const names = [];
      for await (const each of folder.values())
        names.push(...(each instanceof FileSystemDirectoryHandle ? await filesIn(each) : [each.name]));
      return names;
    }
    return filesIn(await navigator.storage.getDirectory());
  });

export async function expectNoLeftovers(page: Page, traces: RegExp) {
  // Analytics events stay until ten seconds after the newest, and for as long again when their sending fails.
  await expect.poll(() => storedValues(page), { timeout: 30_000 }).not.toMatch(traces);
  await expect.poll(() => storedFiles(page)).toEqual([]);
}
