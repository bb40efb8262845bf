import { useSyncExternalStore } from 'react';
import { Config } from '#/foundation/config';
import { DevScreenName, navigationRef } from '#/foundation/navigation';

function subscribe(onChange: () => void) {
  const stops = [navigationRef.addListener('ready', onChange), navigationRef.addListener('state', onChange)];
  return () => stops.forEach((stop) => stop());
}

const isCatalogueOnTop = () =>
  Config.isDevBuild &&
  navigationRef.isReady() &&
  navigationRef.getRootState()?.routes.at(-1)?.name === DevScreenName.CatalogueStack;

/** The catalogue mounts the sheets that it shows by itself; a second one under the same key would fight it. */
export const useCatalogueOverride = () => ({
  shouldOverrideProdBehaviour: useSyncExternalStore(subscribe, isCatalogueOnTop),
});
