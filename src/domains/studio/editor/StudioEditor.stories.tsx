/*
 * Shows the whole editor screen on mock stores: loaded, loading, failed, with muted or solo
 * tracks, and with its side panels in different states. The stories render the same template as
 * the real screen but pass in the panels' templates with mock data, so no project is loaded.
 * Default args describe a loaded project, and a story replaces only the args it is about.
 */
import { palette } from '#/designsystem';
import { aStudioProject } from '#/devtools/schemaMocks.generated';
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { aGraphQLError, anApolloError } from '#/identity/graphql/mocks';
import { StudioLyricsPanelTemplate } from '../panels/lyrics/StudioLyricsPanel';
import {
  aStudioSettingsPanelStore,
  aStudioSettingsPanelStoreActions,
  aStudioSettingsPanelStoreState,
} from '../panels/settings/stories/mocks';
import { StudioSettingsPanelTemplate } from '../panels/settings/StudioSettingsPanelTemplate';
import type { StudioSettingsPanelStore } from '../panels/settings/useStudioSettingsPanelStore';
import { LyricsWithoutTitles, LyricsWithTitles } from './stories/lyrics';
import {
  aStudioEditorScreenStore,
  aStudioEditorScreenStoreActions,
  aStudioEditorScreenStoreState,
} from './stories/mocks';
import { aFakeTrack } from './stories/trackMocks';
import { StudioEditorScreenTemplate } from './StudioEditorScreenTemplate';
import type { StudioTrack } from './tracks/studioTracks';
import type { StudioEditorScreenStore } from './useStudioEditorScreenStore';

type Props = {
  store: StudioEditorScreenStore;
  settingsStore: StudioSettingsPanelStore;
  lyrics: string | null;
};

const StudioEditorScreenStory = ({ store, settingsStore, lyrics }: Props) => (
  <StudioEditorScreenTemplate
    store={store}
    settingsPanelComponent={<StudioSettingsPanelTemplate store={settingsStore} />}
    lyricsPanelComponent={<StudioLyricsPanelTemplate lyrics={lyrics} />}
  />
);

/**
 * Three and a half minutes. The fake tracks and the editor's state must use the same length.
 */
const maxDurationInMs = 210_000;
/**
 * The look of a track that isn't heard: a muted one, or one beside a solo track.
 */
const grayed = { color: palette.neutral[600], isGrayed: true };
const teal = { color: '#39CBCA' };

/**
 * Makes one track per look, counted from 1. The look is spread last, so it wins: `tracksOf({},
 * teal)` gives `fake-track-1` as the mock has it and `fake-track-2` in teal.
 */
const tracksOf = (...looks: Partial<StudioTrack>[]) =>
  looks.map((look, index) =>
    aFakeTrack(maxDurationInMs)({ id: `fake-track-${index + 1}`, name: `name-${index + 1}`, ...look }),
  );

const loadedStore = (isScreenRoot: boolean) =>
  aStudioEditorScreenStore({
    actions: aStudioEditorScreenStoreActions({ goBack: action('goBack') }),
    state: aStudioEditorScreenStoreState({
      project: aStudioProject({ name: 'Some Project' }),
      tracks: tracksOf({}, teal),
      maxDurationInMs,
      masterGain: 0.9,
      isScreenRoot,
    }),
  });

export default {
  title: 'Domains/Studio/Screens/StudioEditor',
  component: StudioEditorScreenStory,
  decorators: [CenterViewDecorator],
  args: {
    store: loadedStore(false),
    settingsStore: aStudioSettingsPanelStore({
      actions: aStudioSettingsPanelStoreActions({
        // Wrapped to return a promise and to record the name alone.
        updateProject: async (name) => action('updateProject')(name),
        exportProject: action('exportProject'),
        deleteProject: action('deleteProject'),
      }),
    }),
    lyrics: LyricsWithTitles,
  },
} satisfies Meta<Props>;

/**
 * Replaces the whole store, so nothing of `loadedStore` is left. That is why the track stories
 * pass `maxDurationInMs` again.
 */
const withState = (state: Partial<StudioEditorScreenStore['state']>): StoryObj<Props> => ({
  args: { store: aStudioEditorScreenStore({ state: aStudioEditorScreenStoreState(state) }) },
});

export const DefaultScreen: StoryObj<Props> = {};

export const Loading = withState({ loadingProgress: 0.5 });

/**
 * Both are set to show that an error wins over progress. The panel toggles stay hidden, as
 * progress is still defined.
 */
export const ErrorCase = withState({
  loadingProgress: 0.01,
  error: anApolloError({ graphQLErrors: [aGraphQLError('Unknown')] }),
});

export const MutedTrack = withState({ tracks: tracksOf({ ...grayed, mute: true }, teal), maxDurationInMs });

/**
 * The greyed looks are set by hand here; `solo` on the first track doesn't produce them.
 */
export const SoloTrack = withState({ tracks: tracksOf({ solo: true }, grayed, grayed), maxDurationInMs });

/**
 * As the root of its screen, the editor shows a close icon instead of the back arrow.
 */
export const EditorFromLibraryPage: StoryObj<Props> = { args: { store: loadedStore(true) } };

/**
 * No panel is open at first, so press "Settings" in the header to see this state. The lyrics
 * stories likewise need "Lyrics".
 */
export const LoadingSettings: StoryObj<Props> = {
  args: {
    settingsStore: aStudioSettingsPanelStore({ state: aStudioSettingsPanelStoreState({ isLoading: true }) }),
  },
};

export const NoLyrics: StoryObj<Props> = { args: { lyrics: null } };

export const LyricsNoTags: StoryObj<Props> = { args: { lyrics: LyricsWithoutTitles } };
