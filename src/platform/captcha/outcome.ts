/*
 * Builds the captcha addresses and turns an answer's text into one call of `onVerify` or
 * `onError`.
 */
import type { CaptchaProps } from './types';

type Outcome = { token?: unknown; error?: unknown } | null;

/**
 * One trailing slash is cut, so the path does not begin with two.
 */
export const captchaUrl = (path: string, { baseUrl, siteKey }: Pick<CaptchaProps, 'baseUrl' | 'siteKey'>) =>
  `${baseUrl.replace(/\/$/, '')}${path}?siteKey=${encodeURIComponent(siteKey)}`;

function parse(text: string) {
  try {
    return JSON.parse(text) as Outcome;
  } catch {
    return { error: 'unreadable answer' };
  }
}

export function reportOutcome(text: string, { onVerify, onError }: CaptchaProps) {
  // The text `null` parses to null, which cannot be destructured.
  const { token, error } = parse(text) ?? {};
  if (typeof token === 'string' && token) onVerify(token);
  else onError(new Error(`The captcha failed: ${typeof error === 'string' ? error : 'no token'}`));
}
