import { createElementPlayer } from '#/platform/backgroundPlayer/createElementPlayer';
import type { BackgroundPlayer } from '#/platform/backgroundPlayer/types';
import { createScriptedCast } from '#/platform/cast/createScriptedCast';
import { FakeAudioElement } from './FakeAudioElement';
import { FakeReceiver } from './FakeReceiver';

export const speaker = new FakeAudioElement();
export const receiver = new FakeReceiver();

const player = createElementPlayer(speaker as unknown as HTMLAudioElement, () => {});

/** On a phone a report crosses threads, so the script may have moved on by the time it arrives. */
const late =
  <Report>(listener: (report: Report) => void) =>
  (report: Report) =>
    void Promise.resolve(report).then(listener);

export const backgroundPlayer: BackgroundPlayer = {
  ...player,
  headStartMs: 0,
  registerService() {},
  onStatus: (listener) => player.onStatus(late(listener)),
  onFailure: (listener) => player.onFailure(late(listener)),
};

export const cast = createScriptedCast(() => receiver);
