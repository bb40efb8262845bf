import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';

function fontFace(weight: number) {
  const file = createRequire(import.meta.url).resolve(
    `@fontsource/roboto/files/roboto-latin-${weight}-normal.woff2`,
  );
  return `@font-face { font-family: Phone; font-weight: ${weight}; src: url(data:font/woff2;base64,${readFileSync(file, 'base64')}) }`;
}

/** For a journey that asks whether a text fits: the fonts of the machine it runs on may be much wider. */
export async function drawInPhoneFont(page: Page) {
  const faces = [400, 500, 700].map(fontFace).join('\n');
  await page.addStyleTag({ content: `${faces} * { font-family: Phone !important }` });
  await page.evaluate(() =>
    Promise.all([...document.fonts].map((font) => font.load())).then(() => undefined),
  );
}
