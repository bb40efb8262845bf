/*
 * Posts to the token address on mounting, and again when that address changes, then reports the
 * answer's text.
 */
import { useEffect, useEffectEvent } from 'react';
import { captchaUrl, reportOutcome } from './outcome';
import type { CaptchaProps } from './types';

/** Asks the local service what its captcha page asks on a phone. */
export function Captcha(props: CaptchaProps) {
  const url = captchaUrl('/captcha/token', props);
  // An effect event sees the latest props without being a dependency, so new callbacks do not
  // start another request.
  const report = useEffectEvent((text: string) => reportOutcome(text, props));
  const fail = useEffectEvent((cause: unknown) =>
    props.onError(new Error('The captcha could not be loaded', { cause })),
  );

  useEffect(() => {
    const request = new AbortController();
    fetch(url, { method: 'POST', signal: request.signal })
      .then((response) => response.text())
      .then(
        (text) => report(text),
        (error: unknown) => request.signal.aborted || fail(error),
      );
    // The rejection that this causes is swallowed above, so unmounting reports no error.
    return () => request.abort();
  }, [url]);
  return null;
}
