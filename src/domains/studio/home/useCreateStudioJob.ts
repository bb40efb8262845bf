/*
 * Creates a studio job from the form's values: an audio reference is uploaded first, its upload id
 * goes into the mutation, and the job's id then opens the processing screen. The abort controller
 * in `running` marks a creation under way and is also the handle for cancelling the upload.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { showFailure } from '#/designsystem';
import { ScreenName } from '#/foundation/navigation';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { whenFocused } from '../components/whenFocused';
import { CreateStudioJobMutation } from './creation.generated';
import type { StudioFormValues } from './formValues';
import { uploadReference, type UploadWatch } from './reference/uploadReference';

/** Gives the job's id; none when the upload of the reference was cancelled. */
async function create(client: ApolloClient, values: StudioFormValues, watch: UploadWatch) {
  const { audioReferenceFile, description, lyrics, modelType } = values;
  let audioReferenceUploadId: string | undefined;
  if (audioReferenceFile) {
    // Progress returns to 0 whether the upload succeeds, fails or is cancelled, so the next one
    // doesn't start with an old value.
    audioReferenceUploadId = await uploadReference(client, audioReferenceFile, watch).finally(() =>
      watch.onProgress(0),
    );
    // A cancelled upload ends the creation; going on would make a job without the chosen
    // reference.
    if (!audioReferenceUploadId) return undefined;
  }
  const input = { description, lyrics, modelType, audioReferenceUploadId };
  const { data } = await client.mutate({ mutation: CreateStudioJobMutation, variables: { input } });
  if (!data) throw new Error('Create studio job failed');
  return data.createStudioJob.jobId;
}

export function useCreateStudioJob() {
  const client = useApolloClient();
  const navigation = useStudioNavigation();
  const [isLoading, setIsLoading] = useState(false);
  const [uploadProgress, setUploadProgress] = useState(0);
  const running = useRef<AbortController>(undefined);

  // A creation outlives the screen, but a screen that is gone neither opens another nor complains.
  function follow(jobId: string | undefined) {
    if (jobId)
      whenFocused(navigation, () => navigation.navigate(ScreenName.StudioProcessingJob, { id: jobId }));
  }
  const complain = () => whenFocused(navigation, () => showFailure());

  async function createStudioJob(values: StudioFormValues) {
    // The ref changes at once, whereas `isLoading` changes with the next render, so a quick second
    // press is stopped here.
    if (running.current) return;
    const { signal } = (running.current = new AbortController());
    setIsLoading(true);
    // `complain` handles a rejected `create`, so the lines below still run and another creation
    // can start.
    await create(client, values, { signal, onProgress: setUploadProgress }).then(follow, complain);
    running.current = undefined;
    setIsLoading(false);
  }

  return {
    isLoading,
    uploadProgress,
    createStudioJob,
    // The signal reaches only the upload: without a running upload, an abort doesn't stop the
    // job's mutation.
    cancelUploadAudioReference: () => running.current?.abort(),
  };
}
