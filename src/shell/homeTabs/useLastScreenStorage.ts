/*
 * Restores the home tab that was open last and saves the current one when the application leaves
 * the foreground. In between, the tab lives in lastScreenStore.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { EventIds, log } from '#/foundation/logging';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';
import { HomeTabNames, lastScreenStore, type HomeTabName } from './lastScreenStore';

const Key = UserStorageKeyNames.LastOpenHomeTab;

async function readLastTab() {
  const stored = await LocalStorage.getItem(Key);
  const tab = HomeTabNames.find((name) => name === stored);
  // Nothing stored is normal and stays silent; an unknown name is logged. Both fall back to the
  // store's current tab.
  if (stored && !tab) {
    const error = new Error(`storageValue = ${stored}`);
    log.error(`"${Key}" from local storage is not a tab name`, EventIds.LastScreenStorageInvalidValue, error);
  }
  return tab ?? lastScreenStore.getState().lasOpenedTab;
}

export function useLastScreenStorage() {
  const [lastScreenName, setLastScreenName] = useState<HomeTabName>();

  useEffect(() => {
    void readLastTab().then(setLastScreenName);
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'inactive' || state === 'background')
        void LocalStorage.setItem(Key, lastScreenStore.getState().lasOpenedTab);
    });
    return () => listener.remove();
  }, []);

  // The name stays undefined until the stored tab has been read, so a caller can wait before it
  // picks the first tab.
  return { isInProgress: !lastScreenName, lastScreenName };
}
