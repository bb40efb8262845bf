import { expect, type Page } from '@playwright/test';
import { pitchOf } from '../../service/src/features/storage/tones';

declare const sounding: () => Promise<number[]>;

/** Runs in the page: taps every audio element that plays and everything connected to the speakers. */
function listen() {
  const elements = new Map<HTMLMediaElement, AnalyserNode | undefined>();
  const speakers = new Map<AudioNode, AnalyserNode>();
  const { play } = HTMLMediaElement.prototype;
  const connect = AudioNode.prototype.connect as (this: AudioNode, ...to: unknown[]) => AudioNode;
  const createTap = (context: BaseAudioContext) =>
    new AnalyserNode(context, { fftSize: 8192, smoothingTimeConstant: 0 });
  // A journey may stop the page's timers.
  const { setTimeout } = window;
  let ear: AudioContext | undefined;

  HTMLMediaElement.prototype.play = function () {
    if (!elements.has(this)) elements.set(this, undefined);
    return play.call(this);
  };
  AudioNode.prototype.connect = function (this: AudioNode, to: unknown, ...rest: unknown[]) {
    if (to instanceof AudioDestinationNode) {
      if (!speakers.has(to)) speakers.set(to, createTap(this.context));
      connect.call(this, speakers.get(to));
    }
    return connect.call(this, to, ...rest);
  } as typeof AudioNode.prototype.connect;

  // Not `captureStream`: it stays silent for good once its element has played a track to the end.
  function tapOf(element: HTMLMediaElement, context: AudioContext) {
    if (!elements.get(element)) {
      const tap = createTap(context);
      context.createMediaElementSource(element).connect(tap);
      elements.set(element, tap);
    }
    return elements.get(element)!;
  }

  function strongestPitch(tap: AnalyserNode) {
    const levels = new Float32Array(tap.frequencyBinCount);
    tap.getFloatFrequencyData(levels);
    const peak = Math.max(...levels);
    return peak > -60 ? [(levels.indexOf(peak) * tap.context.sampleRate) / tap.fftSize] : [];
  }

  const isAudible = (element: HTMLMediaElement) =>
    !element.paused &&
    !element.muted &&
    element.volume > 0 &&
    element.readyState >= element.HAVE_CURRENT_DATA;

  Object.assign(window, {
    async sounding() {
      const context = (ear ??= new AudioContext());
      await context.resume();
      const taps = [...elements.keys()].filter(isAudible).map((element) => tapOf(element, context));
      await new Promise((resolve) => setTimeout(resolve, 250));
      return [...taps, ...speakers.values()]
        .filter((tap) => tap.context.state === 'running')
        .flatMap(strongestPitch);
    },
  });
}

export const installEar = (page: Page) => page.addInitScript(listen);

const tracksHeard = async (page: Page) =>
  (await page.evaluate(() => sounding())).map((pitch) =>
    Math.round((pitch - pitchOf(0)) / (pitchOf(1) - pitchOf(0))),
  );

/** Waits until this seeded track sounds, and nothing else. */
export const expectToHear = (page: Page, trackNumber: number) =>
  expect
    .poll(() => tracksHeard(page), { message: 'the tracks that sound', intervals: [50] })
    .toEqual([trackNumber]);

export const expectSilence = (page: Page) =>
  expect.poll(() => tracksHeard(page), { message: 'the tracks that sound', intervals: [50] }).toEqual([]);
