/*
 * Provides the sample media and text that stories show, with addresses resolved against the
 * configured API.
 */
import { FakeStreamSources } from '#/devtools/storyKit';
import { Config } from '#/foundation/config';

/**
 * A path with a leading slash is resolved from the root of the host, so a path within apiUrl is
 * dropped.
 */
export const atService = (path: string) => new URL(path, Config.apiUrl).href;

export const SampleAudio = FakeStreamSources['sample-original'];
export const SampleVideo = atService('/chat-samples/teaser.mp4');
export const SampleThumbnail = atService('/chat-samples/teaser.jpg');
export const SamplePicture = atService('/chat-samples/cover.jpg');
export const SampleGifs = {
  bars: atService('/chat-samples/bars-giphy.gif'),
  pulse: atService('/chat-samples/pulse-giphy.gif'),
};

const Sentences =
  'We tracked the drums on Friday and the room sounded better than any of us had hoped. The bass went down ' +
  'in two takes, with the old amp and nothing but a little compression. I still think the second verse ' +
  'wants a harmony, so I left a guide on the last track. Tell me what you hear before we start the mix. ';

/** Prose of exactly `length` characters. */
export function filler(length: number, paragraphs = 1) {
  // Each break between paragraphs costs two characters, which come off the total first.
  const letters = length - 2 * (paragraphs - 1);
  return Array.from({ length: paragraphs }, (_, index) => {
    // Adding the index before rounding down spreads the remainder: filler(101, 2) has 99 letters,
    // split into 49 and 50, and the break makes 101. Each paragraph needs at least one letter, for
    // its ellipsis.
    const own = Math.floor((letters + index) / paragraphs);
    return `${''.padEnd(own - 1, Sentences)}…`;
  }).join('\n\n');
}
