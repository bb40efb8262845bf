import { basename, join } from 'node:path';
import type { Page } from '@playwright/test';
import { writeWav } from '../../service/src/audio/writeSound';
import type { TestService } from '../../service/src/testing';
import { Rate } from '../mastering/markedSamples';
import { seededRandom } from '../support/random';
import { isStem } from './editor';

const Seconds = 40;
const Frames = Seconds * Rate;
const RampTop = 0.5;

/** The steady level by which each stem is known, on its right channel. */
export const Marks = { vocals: 0.05, drums: 0.1, bass: 0.2, other: 0.4 };

/**
 * Adds the project "Marked". On the left its stems hold noises that cancel only while all four are in step to the
 * frame; what remains is a ramp that tells the place in the song.
 */
export async function addMarkedProject(page: Page, service: TestService) {
  const random = seededRandom(1);
  const noise = () => Float32Array.from({ length: Frames }, () => (random.next() - 0.5) / 4);
  const [vocals, drums, bass] = [noise(), noise(), noise()];
  const other = vocals.map((sample, at) => (RampTop * at) / Frames - sample - drums[at]! - bass[at]!);
  const left = { vocals, drums, bass, other };

  service.control.addStudioProject({ name: 'Marked', seconds: Seconds });
  await page.route(isStem, async (route) => {
    const file = basename(new URL(route.request().url()).pathname);
    const stem = file.split('.')[1] as keyof typeof Marks;
    const block = [left[stem], new Float32Array(Frames).fill(Marks[stem])];
    await writeWav(join(service.dataDir, 'objects', file), {
      sampleRate: Rate,
      channels: 2,
      blocks: () => [block],
    });
    await route.continue();
  });
}

export const secondsAt = (leftSample: number) => (leftSample / RampTop) * Seconds;

export const largestStepIn = (samples: number[]) =>
  samples.reduce(
    (largest, sample, at) => Math.max(largest, Math.abs(sample - (samples[at - 1] ?? sample))),
    0,
  );
