const NetworkMessages = [
  /^(The request timed out\.|The network connection was lost\.|Network request failed|Network Error|timeout)$/,
  /Software caused connection abort$/,
  /^timeout of .* exceeded$/s,
  // What `fetch` says in Chromium, Firefox and Safari, and in Expo and Node.
  /^(Failed to fetch|NetworkError when attempting to fetch resource\.|Load failed|network error)$/,
  /^fetch failed(:|$)/,
];

export const isNetworkFailure = (error: unknown) =>
  error instanceof Error && NetworkMessages.some((pattern) => pattern.test(error.message));
