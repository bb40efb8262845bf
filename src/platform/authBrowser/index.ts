/*
 * Opens the sign-in page in a browser session and gives the address it came back to, or undefined
 * for other outcomes.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import type { AuthBrowser } from './types';

const redirectUri = 'tavro://auth-callback';

export const authBrowser: AuthBrowser = {
  redirectUri,
  async open(url) {
    const result = await openAuthSessionAsync(url, redirectUri, { showInRecents: true });
    return result.type === 'success' ? result.url : undefined;
  },
};
