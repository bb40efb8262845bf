import { createHash } from 'node:crypto';
import { createReadStream, mkdirSync, truncateSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import type { Page } from '@playwright/test';
import { wavHeader } from '../../service/src/audio/writeSound';
import { pitchOf } from '../../service/src/features/storage/tones';
import type { TestService } from '../../service/src/testing';

const SampleRate = 44_100;
const HeaderBytes = 44;

/** The track number at whose pitch `aWavFile` sounds; no seeded track has it. */
export const UploadedTrackNumber = 55;

/** A file on the user's device. It goes with the service's data. */
export function aFile(service: TestService, name: string, content: string | Buffer) {
  const folder = join(service.dataDir, 'device');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, name), content);
  return join(folder, name);
}

/** Ten seconds of a tone. The silence that fills the rest takes no room on the disk. */
export function aWavFile(service: TestService, name: string, bytes = 1_000_000) {
  const step = (2 * Math.PI * pitchOf(UploadedTrackNumber)) / SampleRate;
  const tone = Int16Array.from({ length: 10 * SampleRate }, (_, index) => 8000 * Math.sin(index * step));
  const header = wavHeader({ sampleRate: SampleRate, channels: 1 }, 16, bytes - HeaderBytes);
  const path = aFile(service, name, Buffer.concat([header, Buffer.from(tone.buffer)]));
  truncateSync(path, bytes);
  return path;
}

export async function checksumOf(path: string) {
  const hash = createHash('md5');
  await pipeline(createReadStream(path), hash);
  return hash.digest('hex');
}

export async function openPicker(page: Page) {
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: /^Upload/ }).click();
  return picker;
}

export const upload = async (page: Page, path: string) => (await openPicker(page)).setFiles(path);

export const libraryRow = (page: Page, name: string) =>
  page.getByTestId('library-row').filter({ hasText: name });

export async function pressDownload(page: Page, name: string) {
  await page.getByRole('button', { name: `More actions for ${name}`, exact: true }).click();
  await page.getByRole('button', { name: 'Download', exact: true }).click();
}

/** Gives the file that the user gets. */
export async function download(page: Page, name: string, timeout?: number) {
  const saved = page.waitForEvent('download', { timeout });
  await pressDownload(page, name);
  return saved;
}
