/*
 * Turns a captcha that answers through callbacks into a promise for its token. executeRecaptcha
 * publishes a pending verification, listeners read it with getPending, and whoever shows the
 * captcha calls its resolve or reject. An answer, an error, a timeout or cancel clears it and
 * notifies the listeners again.
 */
import { withinTime } from '#/foundation/async';
import { createEmitter } from '#/foundation/events/createEmitter';

type Verification = { id: number; resolve: (token: string) => void; reject: (error: Error) => void };

export const CaptchaTimeoutMs = 20_000;

function giveUp(): never {
  throw new Error('The captcha did not answer');
}

/** Runs one verification at a time, and sees to it that each one ends. */
export function createVerifier() {
  const changes = createEmitter();
  let pending: Verification | undefined;
  let count = 0;

  function setPending(verification: Verification | undefined) {
    pending = verification;
    changes.emit();
  }

  return {
    executeRecaptcha: (): Promise<string> => {
      if (pending) return Promise.reject('A recaptcha is already in progress');
      // The executor runs at once, so the verification is already pending when executeRecaptcha
      // returns, and a second call is refused.
      const answer = new Promise<string>((resolve, reject) => setPending({ id: ++count, resolve, reject }));
      return withinTime(answer, CaptchaTimeoutMs, giveUp).finally(() => setPending(undefined));
    },
    cancel: () => pending?.reject(new Error('The captcha was closed')),
    getPending: () => pending,
    subscribe: changes.listen,
  };
}
