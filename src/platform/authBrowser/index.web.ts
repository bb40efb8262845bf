/*
 * Signs in through a popup window. A message from the callback page or the closing of the window
 * settles the promise, and both ways go through `finish`, which clears the timer and the listener.
 */
import type { AuthBrowser } from './types';

export const authBrowser: AuthBrowser = {
  redirectUri: `${location.origin}/auth-callback.html`,
  open: (url) =>
    new Promise((resolve, reject) => {
      const popup = window.open(url, '_blank', 'popup,width=420,height=720');
      if (!popup) return reject(new Error('The browser blocked the sign-in window'));

      const finish = (callback?: string) => {
        clearInterval(watch);
        removeEventListener('message', onMessage);
        popup.close();
        resolve(callback);
      };
      const onMessage = ({ source, origin, data }: MessageEvent<{ authCallback?: string }>) => {
        // Other windows can post messages here too, so the sender and its origin must both match.
        if (source === popup && origin === location.origin) finish(data.authCallback);
      };
      // A window tells nobody that it was closed.
      const watch = setInterval(() => popup.closed && finish(), 200);
      addEventListener('message', onMessage);
    }),
};
