import { writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import type { Page } from '@playwright/test';
import { wavHeader } from '../../service/src/audio/writeSound';
import type { TestService } from '../../service/src/testing';
import { seededRandom } from '../support/random';
import { isSample } from './steps';

export const Rate = 44_100;
const Frames = 30 * Rate;
const FullScale = 32_767;

const Keys = [
  'Original',
  ...['PS1', 'PS2', 'PS3'].flatMap((style) => ['Low', 'Medium', 'High'].map((level) => `${style}_${level}`)),
];

const random = seededRandom(1);
const noise = Int16Array.from({ length: Frames }, () => (random.next() - 0.5) * FullScale);

/** The steady level by which a sample is known. */
export const markOf = (key: string) => (Keys.indexOf(key) + 1) / 12;

/** Left, the same noise in all ten, which tells the place to the frame. Right, the sample's mark. */
function markedWav(key: string, frames = Frames) {
  const samples = new Int16Array(2 * frames).fill(Math.round(markOf(key) * FullScale));
  for (let frame = 0; frame < frames; frame++) samples[2 * frame] = noise[frame]!;
  const header = wavHeader({ sampleRate: Rate, channels: 2 }, 16, samples.byteLength);
  return Buffer.concat([header, Buffer.from(samples.buffer)]);
}

/** Holds each master back until all nine have been asked for, so downloads made in turn would never end. */
export async function serveMarkedSamples(page: Page, service: TestService) {
  const waiting: (() => void)[] = [];
  await page.route(isSample, async (route) => {
    const key = Keys.find((each) => route.request().url().includes(`.${each}`))!;
    if (key !== 'Original') {
      await new Promise<void>(
        (resolve) => waiting.push(resolve) >= 9 && waiting.forEach((release) => release()),
      );
    }
    // From the service's storage: as the body of the route they would take seconds to reach the browser.
    const file = basename(new URL(route.request().url()).pathname);
    await writeFile(join(service.dataDir, 'objects', file), markedWav(key));
    await route.continue();
  });
}

/** For a journey that passes through the comparison without listening. */
export const serveShortSamples = (page: Page) =>
  page.route(isSample, (route) => route.fulfill({ body: markedWav('Original', Rate / 10) }));

/** How alike a recorded stretch is to the noise from `frame` on: 1 in step, about 0 if only one frame off. */
function likeness(stretch: number[], frame: number) {
  let [both, recorded, expected] = [0, 0, 0];
  stretch.forEach((sample, index) => {
    both += sample * noise[frame + index]!;
    recorded += sample ** 2;
    expected += noise[frame + index]! ** 2;
  });
  return both / Math.sqrt(recorded * expected);
}

/** The frame at which a recording begins, and how many of its stretches don't follow on from there. */
export function placeOf(left: number[]) {
  const Stretch = 512;
  const opening = left.slice(0, 32);
  const firstFrame = noise.findIndex((_, frame) => likeness(opening, frame) > 0.99);
  const starts = Array.from({ length: Math.floor(left.length / Stretch) }, (_, index) => index * Stretch);
  const isInStep = (start: number) => likeness(left.slice(start, start + Stretch), firstFrame + start) > 0.95;
  return { firstFrame, stretchesOutOfStep: starts.filter((start) => !isInStep(start)).length };
}

/** Each change from one mark to the next: where it begins, where 99 % of it is done, and its largest single step. */
export function switchesIn(right: number[], marks: number[]) {
  let frame = 0;
  return marks.slice(1).map((to, index) => {
    const from = marks[index]!;
    const done = (at: number) => (right[at]! - from) / (to - from);
    const firstAfter = (start: number, test: (at: number) => boolean) =>
      right.findIndex((_, at) => at >= start && test(at));
    const begin = firstAfter(
      firstAfter(frame, (at) => Math.abs(done(at)) < 0.001),
      (at) => Math.abs(done(at)) > 0.002,
    );
    const end = (frame = firstAfter(begin, (at) => Math.abs(done(at) - 1) < 0.01));
    const steps = right.slice(begin, end + 1).map((level, at) => Math.abs(level - right[begin + at - 1]!));
    return { begin, end, largestStep: Math.max(...steps) };
  });
}
