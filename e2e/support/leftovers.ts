import type { Page } from '@playwright/test';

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
