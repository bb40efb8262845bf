import type { Page } from '@playwright/test';
import { rowOf } from '../player/player';
import { compare } from '../support/bench';
import { expect, test } from '../support/test';
import { closeEditor, expectEditor, openProject } from './editor';

/** By the page's own clock, from the press on the row until the timeline shows. */
async function timeOpening(page: Page, name: string) {
  await page.bringToFront();
  await page.evaluate(() => {
    const Timeline = '[role=slider][aria-label=Timeline]';
    let pressedAt = 0;
    addEventListener('pointerup', ({ timeStamp }) => (pressedAt = timeStamp), { capture: true, once: true });
    const opening = new Promise<number>((resolve) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(Timeline)) return;
        observer.disconnect();
        resolve(performance.now() - pressedAt);
      });
      observer.observe(document, { subtree: true, childList: true });
    });
    Object.assign(window, { opening });
  });
  await rowOf(page, name).click();
  const time = await page.evaluate(() => (window as unknown as { opening: Promise<number> }).opening);
  await expectEditor(page);
  await closeEditor(page);
  return time;
}

/** Runs in the page: what can't be left out of an opening. */
async function readAndDecode() {
  type Folder = FileSystemDirectoryHandle & { values(): AsyncIterable<Folder | FileSystemFileHandle> };
  async function soundsIn(folder: Folder): Promise<FileSystemFileHandle[]> {
    const found: FileSystemFileHandle[] = [];
    for await (const entry of folder.values())
      found.push(...(entry instanceof FileSystemFileHandle ? [entry] : await soundsIn(entry)));
    return found;
  }
  const stems = await soundsIn((await navigator.storage.getDirectory()) as Folder);
  const start = performance.now();
  const context = new AudioContext({ sampleRate: 44_100 });
  const sounds: AudioBuffer[] = [];
  for (const stem of stems)
    sounds.push(await context.decodeAudioData(await (await stem.getFile()).arrayBuffer()));
  const time = performance.now() - start;
  await context.close();
  return { time, count: sounds.length };
}

test('opening a project that is on the device', async ({ page, context, openSignedIn }) => {
  await openSignedIn();
  await openProject(page, 'Night Drive');
  await closeEditor(page);
  const bare = await context.newPage();
  await bare.goto('/auth-callback.html');

  const { ratio } = await compare(
    'Opening a project',
    () => timeOpening(page, 'Night Drive'),
    async () => {
      await bare.bringToFront();
      const { time, count } = await bare.evaluate(readAndDecode);
      expect(count).toBe(4);
      return time;
    },
  );
  expect(ratio).toBeLessThanOrEqual(1.3);
});
