import { useSyncExternalStore } from 'react';
import type { IsOffline, UseIsInternetReachable } from './types';

function subscribe(listener: () => void) {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export const useIsInternetReachable: UseIsInternetReachable = () =>
  useSyncExternalStore(subscribe, () => navigator.onLine);

export const isOffline: IsOffline = async () => !navigator.onLine;
