/*
 * Shows the studio's home in its different states without a backend. The default story takes the
 * store from the shared args, with three projects and a logged submit. The others build a store of
 * their own through withState, overriding just the part of the state they are about.
 */
import type { ComponentProps } from 'react';
import { aStudioProject } from '#/devtools/schemaMocks.generated';
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { aGraphQLError, anApolloError } from '#/identity/graphql/mocks';
import {
  aStudioHomeScreenStore,
  aStudioHomeScreenStoreActions,
  aStudioHomeScreenStoreState,
} from './stories/mocks';
import { StudioHomeScreenTemplate } from './StudioHomeScreenTemplate';

type Props = ComponentProps<typeof StudioHomeScreenTemplate>;

const StudioHomeScreenStory = ({ store }: Props) => <StudioHomeScreenTemplate store={store} />;

/**
 * Ids count from 1, so the projects are "1", "2" and "3".
 */
const items = [
  'Project 1 with a very long name to ensure the button to open the project is cut off, especially if the project is very, but very very long, such that I have difficulty to write the name si it breaks the rendering',
  'Project 2',
  'Project 3',
].map((name, index) => aStudioProject({ id: String(index + 1), name }));

export default {
  title: 'Domains/Studio/Screens/StudioHome',
  component: StudioHomeScreenStory,
  decorators: [CenterViewDecorator],
  args: {
    store: aStudioHomeScreenStore({
      state: aStudioHomeScreenStoreState({ projects: { items, isLoading: false } }),
      actions: aStudioHomeScreenStoreActions({
        createStudioJob: async (values) => action('createStudioJob')(values),
      }),
    }),
  },
} satisfies Meta<Props>;

/**
 * Args of a story replace shared ones by name, so the whole store is exchanged. The three projects
 * and the logging createStudioJob do not carry over.
 */
const withState = (state: Partial<Props['store']['state']>): StoryObj<Props> => ({
  args: { store: aStudioHomeScreenStore({ state: aStudioHomeScreenStoreState(state) }) },
});

export const DefaultScreen: StoryObj<Props> = {};

/**
 * At progress 0 the button is busy but the upload row stays away, as it needs more than 0.
 */
export const Submitting = withState({ createStudioJob: { uploadProgress: 0, isLoading: true } });

/**
 * Shows the row with 35%.
 */
export const SubmittingWithProgress = withState({
  createStudioJob: { uploadProgress: 0.35, isLoading: true },
});

/**
 * The list of projects is part of the screen in local builds alone, so this story and the next two
 * look alike elsewhere.
 */
export const LoadingProjects = withState({ projects: { isLoading: true } });

export const ErrorLoadingProjects = withState({
  projects: { isLoading: false, error: anApolloError({ graphQLErrors: [aGraphQLError('Unknown')] }) },
});

/**
 * Loading is over and the list is empty, unlike the story above that still waits.
 */
export const NoProjects = withState({ projects: { items: [], isLoading: false } });
