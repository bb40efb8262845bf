/*
 * Builds the processing screen's store for stories, by default with a job in `Processing` and no
 * cancel under way. State, computed values and actions can each be replaced without the others.
 */
import { aStudioJob } from '#/devtools/schemaMocks.generated';
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import { StudioJobState } from '#/identity/schema.generated';
import type { StudioProcessingJobScreenStore as Store } from '../useStudioProcessingJobScreenStore';

export const aStudioProcessingJobScreenStoreState = mockBuilder<Store['state']>({
  job: { data: aStudioJob({ state: StudioJobState.Processing }) },
  cancel: { isLoading: false },
});

/**
 * Set by hand here, not derived from the job as in the hook, so a story can show the error view
 * without a failed job.
 */
export const aStudioProcessingJobScreenStoreComputed = mockBuilder<Store['computed']>({ hasError: false });

export const aStudioProcessingJobScreenStoreActions = mockBuilder<Store['actions']>({
  cancel: emptyAsyncFunction,
  goToHome: emptyFunction,
});

export const aStudioProcessingJobScreenStore = mockBuilder<Store>({
  actions: aStudioProcessingJobScreenStoreActions(),
  state: aStudioProcessingJobScreenStoreState(),
  computed: aStudioProcessingJobScreenStoreComputed(),
});
