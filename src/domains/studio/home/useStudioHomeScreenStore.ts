/*
 * Joins the project list, the creation of jobs and navigation into the one store of the home
 * screen. The query shows cached projects while it asks the network, and asks again when the
 * screen gets focus.
 */
import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { settled } from '#/foundation/async';
import { ScreenName } from '#/foundation/navigation';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { StudioProjectsQuery, type StudioProjectsListFragment } from '../project';
import type { StudioFormValues } from './formValues';
import { useCreateStudioJob } from './useCreateStudioJob';

export type StudioHomeScreenStore = {
  state: {
    /**
     * Missing `items` means that no list has been read yet; an empty array means that there are no
     * projects.
     */
    projects: { items?: readonly StudioProjectsListFragment[]; isLoading: boolean; error?: unknown };
    createStudioJob: { uploadProgress: number; isLoading: boolean };
  };
  actions: {
    createStudioJob(values: StudioFormValues): Promise<void>;
    goToTestPlayer(): void;
    openProject(id: string): void;
    cancelUploadAudioReference(): void;
  };
};

export function useStudioHomeScreenStore(): StudioHomeScreenStore {
  const navigation = useStudioNavigation();
  // What remains in `creation` is `isLoading` and `uploadProgress`, just the shape of
  // `state.createStudioJob`.
  const { createStudioJob, cancelUploadAudioReference, ...creation } = useCreateStudioJob();
  const { data, loading, error, networkStatus, refetch } = useQuery(StudioProjectsQuery, {
    fetchPolicy: 'cache-and-network',
  });

  // As an effect event it sees the current `networkStatus` and `refetch`, though the listener is
  // added only when `navigation` changes. The status check avoids a second request while one is
  // still running.
  const refresh = useEffectEvent(() => {
    // A failure comes back as the query's `error`.
    if (networkStatus === NetworkStatus.ready) void settled(refetch());
  });
  useEffect(() => navigation.addListener('focus', () => refresh()), [navigation]);

  return {
    state: {
      projects: { items: data?.studioProjects.items, isLoading: loading, error },
      createStudioJob: creation,
    },
    actions: {
      createStudioJob,
      goToTestPlayer: () => navigation.navigate(ScreenName.TestStudioPlayer),
      openProject: (id) => navigation.navigate(ScreenName.StudioEditor, { id }),
      cancelUploadAudioReference,
    },
  };
}
