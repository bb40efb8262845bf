import type { GetLaunchURL, OpenURL } from './types';

export const openURL: OpenURL = async (url) => {
  // A phone has nothing that opens such an address; a browser would run it as this application.
  if (new URL(url).protocol === 'javascript:') throw new Error('A script address cannot be opened');
  // With `noopener` the browser wouldn't tell whether it opened the tab.
  const tab = window.open(url, '_blank');
  if (!tab) throw new Error('The browser blocked the new tab');
  tab.opener = null;
};

export const getLaunchURL: GetLaunchURL = async () => location.href;
