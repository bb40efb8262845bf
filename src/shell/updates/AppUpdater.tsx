import type { PropsWithChildren } from 'react';
import { Loading } from '#/designsystem';
import { useSilentUpdateProgressStoreValues, useSilentUpdateStoreValues } from './silentUpdateStore';
import { useFetchUpdates } from './useFetchUpdates';
import { useSilentUpdateReload } from './useSilentUpdateReload';

/** The launch has no logo step, so nothing ever waits for one. */
const useLogoTimeout = () => ({ isInProgress: false });

function useUpdateDisplayStatus() {
  const { shouldSkipLogo } = useSilentUpdateStoreValues();
  const { isSilentUpdateInProgress } = useSilentUpdateProgressStoreValues();
  const { isInProgress: logoInProgress } = useLogoTimeout();
  useSilentUpdateReload(logoInProgress);
  return {
    shouldSkipLogo,
    shouldRenderLogo: !shouldSkipLogo && logoInProgress,
    shouldRenderLoadingState: isSilentUpdateInProgress,
  };
}

/** Holds the application back at launch while an update may still replace its code. */
export function AppUpdater({ children }: PropsWithChildren) {
  useFetchUpdates();
  const { shouldSkipLogo, shouldRenderLoadingState } = useUpdateDisplayStatus();
  if (!shouldRenderLoadingState) return children;
  return shouldSkipLogo === null ? null : <Loading />;
}
