import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { createQueue } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { getErrorType } from '#/identity';
import { forgetProject, saysDeleted } from './forgetProject';
import { StudioProjectLoadQuery } from './project.generated';
import { fetchStems, type StudioProject } from './stems';

const FetchingRecord = 0.01;
const RecordFetched = 0.1;

type Loading = {
  loadingProgress?: number;
  error?: unknown;
  project?: StudioProject;
  localAudioUris?: string[];
};

/** Gives how it ended. */
async function load(
  project: StudioProject,
  signal: AbortSignal,
  show: (change: Loading) => void,
): Promise<Loading> {
  // The screen shows whole per cents, and a download reports far more often.
  const showShare = (share: number) =>
    show({
      error: undefined,
      loadingProgress: Math.round(100 * (RecordFetched + (1 - RecordFetched) * Math.min(share, 1))) / 100,
    });
  showShare(0);
  try {
    const localAudioUris = await fetchStems(project, ({ progress }) => showShare(progress), signal);
    return signal.aborted ? {} : { project, localAudioUris, loadingProgress: undefined };
  } catch (error) {
    log.error('useLoadProjectAndAssets', EventIds.StudioEditorInitAudioError, error);
    return { error, loadingProgress: undefined };
  }
}

export function useLoadProjectAndAssets({ projectId }: { projectId: string }) {
  const query = useQuery(StudioProjectLoadQuery, {
    variables: { id: projectId },
    fetchPolicy: 'cache-and-network',
  });
  const record = query.data?.studioProject;
  const [loading, setLoading] = useState<Loading>({ loadingProgress: FetchingRecord });
  const abortController = useRef<AbortController>(undefined);
  // A record that comes again waits for the download that runs: that may fail for addresses that have expired.
  const [inOrder] = useState(createQueue);

  useEffect(() => {
    if (!record) return;
    const { signal } = (abortController.current ??= new AbortController());
    const show = (change: Loading) => setLoading((before) => merge(before, change));
    let isLatest = true;
    void inOrder(async () => {
      if (!isLatest) return;
      const outcome = await load(record, signal, show);
      if (isLatest) show(outcome);
    });
    return () => void (isLatest = false);
  }, [record, inOrder]);

  useEffect(
    () => () => {
      abortController.current?.abort();
      abortController.current = undefined;
    },
    [],
  );

  // Deleted elsewhere. Not before the screen goes, since the engine may still be reading the remembered stems.
  const isDeleted = saysDeleted(query.error);
  const { client } = query;
  useEffect(
    () => (isDeleted ? () => void forgetProject(client, projectId) : undefined),
    [isDeleted, client, projectId],
  );

  // A project that is on the device needs no backend to stay open. Only a refusal that gives its reason closes it.
  const queryError = record && !getErrorType(query.error) ? undefined : query.error;
  return { ...loading, error: loading.error ?? queryError, abortController };
}

function merge(before: Loading, change: Loading) {
  // An open editor stays in sight while its record comes again, as it does after each save.
  if (before.project && !change.project) return before;
  const isNew = Object.entries(change).some(([name, value]) => before[name as keyof Loading] !== value);
  return isNew ? { ...before, ...change } : before;
}
