import { ServerParseError } from '@apollo/client';

const NetworkMessages = [
  /^(The request timed out\.|The network connection was lost\.|Network request failed|Network Error|timeout)$/,
  /Software caused connection abort$/,
  /^timeout of .* exceeded$/s,
  // What `fetch` says in Chromium, Firefox and Safari, and in Expo and Node.
  /^(Failed to fetch|NetworkError when attempting to fetch resource\.|Load failed|network error)$/,
  /^fetch failed(:|$)/,
];

/** The phone's `fetch` hands over a body that was cut off as if it were whole. */
const isCutAnswer = (error: unknown) => ServerParseError.is(error) && error.statusCode === 200;

export const isNetworkFailure = (error: unknown) =>
  isCutAnswer(error) ||
  (error instanceof Error && NetworkMessages.some((pattern) => pattern.test(error.message)));
