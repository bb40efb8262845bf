import { useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { GeneralFailure, useBlockBackHandler } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { ScreenName } from '#/foundation/navigation';
import { runMutation } from '#/identity';
import { StudioJobState } from '#/identity/schema.generated';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { whenFocused } from '../components/whenFocused';
import { CancelStudioJobMutation, StudioJobQuery } from './job.generated';

export const JOB_POLL_INTERVAL = 3000;

const { Completed, Processing } = StudioJobState;

export type StudioProcessingJobScreenStore = {
  state: { job: { data?: StudioJobQuery['studioJob'] }; cancel: { isLoading: boolean } };
  computed: { hasError: boolean };
  actions: { cancel(): Promise<void>; goToHome(): void };
};

export function useStudioProcessingJobScreenStore({
  jobId,
}: {
  jobId: string;
}): StudioProcessingJobScreenStore {
  useBlockBackHandler();
  const navigation = useStudioNavigation();
  const variables = { id: jobId };
  const { data, error, client, refetch, stopPolling } = useQuery(StudioJobQuery, {
    variables,
    pollInterval: JOB_POLL_INTERVAL,
    // Else the error view would give way to the waiting view for the length of each further poll.
    notifyOnNetworkStatusChange: false,
  });
  // Meanwhile the job's state is only what the cancel has made of it, and tells of no failure.
  const [isCancelling, setIsCancelling] = useState(false);
  const job = data?.studioJob;
  const hasEnded = !!job && job.state !== Processing;

  useEffect(() => {
    if (hasEnded) stopPolling();
  }, [hasEnded, stopPolling]);

  useEffect(() => {
    if (job?.state !== Completed || isCancelling) return;
    const id = job.projectId;
    // What is replaced is the topmost screen, which may be the editor of another project.
    if (id) return whenFocused(navigation, () => navigation.replace(ScreenName.StudioEditor, { id }));
    log.error(
      'StudioProcessingJobScreen > studioJob has no projectId',
      EventIds.StudioProcessingJobScreenFailed,
      undefined,
      { jobId, job },
    );
  }, [job, jobId, isCancelling, navigation]);

  function goToHome() {
    whenFocused(navigation, () => navigation.popTo(ScreenName.StudioHome));
  }

  async function cancel() {
    setIsCancelling(true);
    await runMutation({
      key: `cancelStudioJob:${jobId}`,
      async run() {
        const answer = await client.mutate({ mutation: CancelStudioJobMutation, variables });
        // Too late: the song is there. This answer doesn't name its project, so the job is read once more.
        if (answer.data?.cancelStudioJob.state === Completed) await refetch();
        else goToHome();
      },
      failure: { toast: GeneralFailure },
    });
    setIsCancelling(false);
  }

  const hasFailed = hasEnded ? job.state !== Completed || !job.projectId : Boolean(error);
  return {
    state: { job: { data: job }, cancel: { isLoading: isCancelling } },
    computed: { hasError: hasFailed && !isCancelling },
    actions: { cancel, goToHome },
  };
}
