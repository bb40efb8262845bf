import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { isNetworkFailure } from '#/identity';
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

async function load(project: StudioProject, signal: AbortSignal, update: (change: Loading) => void) {
  // The screen shows whole per cents, and a download reports far more often.
  const showShare = (share: number) =>
    update({
      loadingProgress: Math.round(100 * (RecordFetched + (1 - RecordFetched) * Math.min(share, 1))) / 100,
    });
  showShare(0);
  try {
    const localAudioUris = await fetchStems(project, ({ progress }) => showShare(progress), signal);
    if (!signal.aborted) update({ project, localAudioUris, error: undefined, loadingProgress: undefined });
  } catch (error) {
    update({ error, loadingProgress: undefined });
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

  useEffect(() => {
    if (!record) return;
    // A record that comes again joins the download that runs, under the same handle.
    const { signal } = (abortController.current ??= new AbortController());
    let isLatest = true;
    void load(record, signal, (change) => {
      if (isLatest) setLoading((before) => merge(before, change));
    });
    return () => void (isLatest = false);
  }, [record]);

  useEffect(
    () => () => {
      abortController.current?.abort();
      abortController.current = undefined;
    },
    [],
  );

  // Without a connection a project that is on the device stays open. Any refusal by the backend closes it.
  const queryError = record && isNetworkFailure(query.error) ? undefined : query.error;
  return { ...loading, error: loading.error ?? queryError, abortController };
}

function merge(before: Loading, change: Loading) {
  const isNew = Object.entries(change).some(([name, value]) => before[name as keyof Loading] !== value);
  return isNew ? { ...before, ...change } : before;
}
