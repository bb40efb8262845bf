import { BottomActionSheet, ConfirmBottomSheet } from '#/designsystem';
import { aReleaseList } from '#/devtools/schemaMocks.generated';
import {
  aGraphQLError,
  Always,
  ApolloMockedProviderDecorator,
  NotCenterViewDecorator,
  SheetHostDecorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { aMyReleasesMock, listing } from '../releaseList/stories/mocks';
import * as releases from '../releaseList/stories/releases';
import { MyReleasesScreen } from './MyReleasesScreen';

const MyReleasesScreenStory = () => (
  <>
    <MyReleasesScreen />
    <ConfirmBottomSheet />
    <BottomActionSheet />
  </>
);

const answering = (answer: Parameters<typeof aMyReleasesMock>[0]) => ({
  mocks: [aMyReleasesMock({ ...Always, ...answer })],
});

export default {
  title: 'Domains/Distribution/Screens/MyReleases',
  component: MyReleasesScreenStory,
  decorators: [SheetHostDecorator, NotCenterViewDecorator, ApolloMockedProviderDecorator],
  args: answering({ result: { releaseList: aReleaseList() } }),
} satisfies Meta;

const InEveryState = [
  releases.draftReleaseMock,
  releases.releasedReleaseMock,
  releases.pausedReleaseMock,
  releases.scheduledReleaseMock,
  releases.inProgressReleaseMock,
  releases.coverSongReleaseMock,
  releases.rejectedReleaseMock,
  releases.liveEditedInReviewReleaseMock,
  releases.liveEditedRejectedReleaseMock,
  releases.pausedEditedInReviewReleaseMock,
  releases.pausedEditedRejectedReleaseMock,
];

export const DefaultScreen: StoryObj = { args: answering({ result: listing(InEveryState, 8) }) };
export const EmptyState: StoryObj = { args: answering({ result: listing([], 0) }) };
export const ErrorScreen: StoryObj = { args: answering({ graphQLErrors: [aGraphQLError('unknown error')] }) };
