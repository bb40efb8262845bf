import type { Page } from '@playwright/test';

declare const receiverSpeaker: HTMLAudioElement;

/** Runs in the page: a cast receiver with a speaker of its own, which the journeys' ear hears too. */
function receive() {
  const speaker = new Audio();
  const on = (events: Record<string, () => unknown>) => {
    const listening = new AbortController();
    for (const [name, listener] of Object.entries(events))
      speaker.addEventListener(name, listener, listening);
    return () => listening.abort();
  };
  const receiver = {
    load: ({ mediaInfo }: { mediaInfo: { contentUrl: string } }) =>
      new Promise((resolve, reject) => {
        speaker.onloadedmetadata = resolve;
        speaker.onerror = () => reject(new Error('The receiver could not load the track'));
        speaker.src = mediaInfo.contentUrl;
      }),
    play: () => speaker.play(),
    pause: async () => speaker.pause(),
    stop: async () => speaker.pause(),
    seek: async (position: number) => void (speaker.currentTime = position),
    onProgress: (listener: (position: number) => void) =>
      on({ timeupdate: () => listener(speaker.currentTime) }),
    onEnded: (listener: (duration: number) => void) => on({ ended: () => listener(speaker.duration) }),
    onState: (listener: (state: string) => void) =>
      on({
        playing: () => listener('playing'),
        pause: () => speaker.ended || listener('paused'),
        ended: () => listener('idle'),
      }),
  };
  Object.assign(window, { __TAVRO_CAST_RECEIVER__: receiver, receiverSpeaker: speaker });
}

/** Call before the page opens: puts a receiver in reach of the cast button. Gives a way to look at it. */
export async function installReceiver(page: Page) {
  await page.addInitScript(receive);
  return {
    isPlaying: () => page.evaluate(() => !receiverSpeaker.paused),
    position: () => page.evaluate(() => receiverSpeaker.currentTime),
  };
}
