/*
 * Runs the verifier on fake timers through overlap, error, timeout and cancelling, and checks that
 * it is free for a new verification after each of these endings.
 */
import { CaptchaTimeoutMs, createVerifier } from './verifier';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a second verification is refused while the first goes on', async () => {
  const { executeRecaptcha, getPending } = createVerifier();
  const first = executeRecaptcha();
  await expect(executeRecaptcha()).rejects.toBe('A recaptcha is already in progress');
  getPending()!.resolve('token');
  await expect(first).resolves.toBe('token');
});

test.each<[string, (verifier: ReturnType<typeof createVerifier>) => void]>([
  ['an error', ({ getPending }) => getPending()!.reject(new Error('expired'))],
  ['silence', () => jest.advanceTimersByTime(CaptchaTimeoutMs)],
  ['its screen going', ({ cancel }) => cancel()],
])('%s ends a verification, and its late token is not taken for the next', async (_, end) => {
  const verifier = createVerifier();
  const first = verifier.executeRecaptcha();
  // Kept from before the ending, since getPending gives the second verification later on.
  const ended = verifier.getPending()!;
  end(verifier);
  await expect(first).rejects.toThrow();

  const second = verifier.executeRecaptcha();
  // This resolve belongs to the first promise. The second has functions of its own, so it goes on
  // waiting for 'fresh'.
  ended.resolve('late');
  verifier.getPending()!.resolve('fresh');
  await expect(second).resolves.toBe('fresh');
});
