import { useEffect, type PropsWithChildren } from 'react';
import { Config, Updates } from '#/core/config';
import { Loading } from '#/designsystem';
import { MockedUpdates } from './MockedUpdates';
import { runSilentUpdate } from './runSilentUpdate';
import { useSilentUpdateStore } from './silentUpdateStore';

const useFetchUpdates = () =>
  useEffect(() => runSilentUpdate(Config.isDevBuild ? MockedUpdates : Updates), []);

const useUpdateDisplayStatus = () =>
  useSilentUpdateStore(({ shouldSkipLogo, isSilentUpdateInProgress }) => ({
    shouldSkipLogo,
    shouldRenderLoadingState: isSilentUpdateInProgress,
  }));

/** Holds the application back at launch while an update may still replace its code. */
export function AppUpdater({ children }: PropsWithChildren) {
  useFetchUpdates();
  const { shouldSkipLogo, shouldRenderLoadingState } = useUpdateDisplayStatus();
  if (!shouldRenderLoadingState) return children;
  return shouldSkipLogo === null ? null : <Loading />;
}
