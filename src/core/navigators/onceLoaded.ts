/** Whoever asks while an attempt runs joins it. What has loaded stays, and a failed attempt can be repeated. */
export function onceLoaded<Code>(load: () => Promise<Code>) {
  let attempt: Promise<Code> | undefined;
  return () =>
    (attempt ??= load().catch((error: unknown) => {
      attempt = undefined;
      throw error;
    }));
}
