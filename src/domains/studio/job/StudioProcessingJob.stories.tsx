/*
 * Shows the processing screen's template with mocked stores: waiting, with a cancel under way, and
 * failed. A story's own `store` replaces the default one whole, so each story has to name again
 * the logged actions it wants.
 */
import type { ComponentProps } from 'react';
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import {
  aStudioProcessingJobScreenStore,
  aStudioProcessingJobScreenStoreActions,
  aStudioProcessingJobScreenStoreComputed,
  aStudioProcessingJobScreenStoreState,
} from './stories/mocks';
import { StudioProcessingJobScreenTemplate } from './StudioProcessingJobScreenTemplate';

type Props = ComponentProps<typeof StudioProcessingJobScreenTemplate>;

const StudioProcessingJobScreenStory = ({ store }: Props) => (
  <StudioProcessingJobScreenTemplate store={store} />
);

const actions = aStudioProcessingJobScreenStoreActions({
  // The wrapper returns the promise that the store's type asks for, and keeps the press event out
  // of the log.
  cancel: async () => action('cancel')(),
  goToHome: action('goToHome'),
});

export default {
  title: 'Domains/Studio/Screens/StudioProcessingJob',
  component: StudioProcessingJobScreenStory,
  decorators: [CenterViewDecorator],
  args: { store: aStudioProcessingJobScreenStore({ actions }) },
} satisfies Meta<Props>;

export const DefaultScreen: StoryObj<Props> = {};

/**
 * No actions are given, so the builder's empty ones apply.
 */
export const Canceling: StoryObj<Props> = {
  args: {
    store: aStudioProcessingJobScreenStore({
      state: aStudioProcessingJobScreenStoreState({ cancel: { isLoading: true } }),
    }),
  },
};

/**
 * `hasError` alone switches to the error view, whose retry button calls `goToHome`.
 */
export const Failed: StoryObj<Props> = {
  args: {
    store: aStudioProcessingJobScreenStore({
      actions,
      computed: aStudioProcessingJobScreenStoreComputed({ hasError: true }),
    }),
  },
};
