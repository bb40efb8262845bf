/*
 * Shows the profile sheet in a story, with a mocked answer to its query built from the story's
 * controls. The sheet gets no props: the story opens it through the store, and ProfileBottomSheet
 * reads the user id from there and asks the mocked query.
 */
import { useEffect } from 'react';
import { BottomSheetModalProvider } from '#/designsystem';
import { aNetworkUser, aUserCardExtraInfo, aUserCardPermissions } from '#/devtools/schemaMocks.generated';
import {
  action,
  CenterViewDecorator,
  MockedGraphQLProvider,
  OpenButton,
  placeholderPortrait,
  Unlimited,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import { openProfileBottomSheet } from '../openChannel/profileSheetStores';
import { atService, filler } from '../stories/samples';
import { NetworkUserQuery } from './profile.generated';
import { ProfileBottomSheet } from './ProfileBottomSheet';

/**
 * The texts fill the mocked card. The first three flags become its permissions, while
 * canOpenMeatball decides which options the sheet is opened with.
 */
type Args = Record<'name' | 'biography' | 'messageThreadId', string> &
  Record<'canConnect' | 'canSendMessage' | 'canViewProfile' | 'canOpenMeatball', boolean>;

/**
 * Shared by the mock's variables and the call that opens the sheet; if the two differed, the query
 * would find no mock to answer it.
 */
const userId = 'some-user-id';

const aNetworkUserQueryMock = apolloMockBuilder({ query: NetworkUserQuery, variables: { userId } });

/**
 * Without the flag no options are passed, and the button for more actions stays away.
 */
const open = (canOpenMeatball: boolean) =>
  openProfileBottomSheet(userId, canOpenMeatball ? { meatballOnPress: action('On press') } : undefined);

/**
 * What is left in permissions is canConnect, canSendMessage and canViewProfile, which go into the
 * mocked answer as they are.
 */
function ProfileViewStory({ name, biography, messageThreadId, canOpenMeatball, ...permissions }: Args) {
  // Opens the sheet on mount, and again when the control is switched, so that the store gets the
  // new options.
  useEffect(() => open(canOpenMeatball), [canOpenMeatball]);
  const result = {
    networkUser: aNetworkUser({
      name,
      biography,
      url: placeholderPortrait(userId),
      avatarUrlFull: placeholderPortrait(userId),
      coverUrl: atService(`/pictures/covers/${userId}.svg`),
      city: 'Kyiv',
      country: 'Ukraine',
      secondaryOccupations: ['Artist', 'Actor', 'Producer'],
    }),
    userCardExtraInfo: aUserCardExtraInfo({
      messageThreadId,
      permissions: aUserCardPermissions(permissions),
    }),
  };
  // The query goes to the network at each opening, so a mock good for a single answer would not be
  // enough for repeated presses.
  return (
    <MockedGraphQLProvider mocks={[aNetworkUserQueryMock({ ...Unlimited, result })]}>
      <BottomSheetModalProvider>
        <OpenButton onPress={() => open(canOpenMeatball)} />
        <ProfileBottomSheet />
      </BottomSheetModalProvider>
    </MockedGraphQLProvider>
  );
}

export default {
  title: 'Domains/Messages/Components/ProfileBottomSheet',
  component: ProfileViewStory,
  decorators: [CenterViewDecorator],
  argTypes: {
    name: { control: 'text' },
    biography: { control: 'text' },
    messageThreadId: { control: 'text' },
    canConnect: { control: 'boolean' },
    canSendMessage: { control: 'boolean' },
    canViewProfile: { control: 'boolean' },
    canOpenMeatball: { control: 'boolean' },
  },
} satisfies Meta<Args>;

/**
 * All four flags off; a story spreads this first and then sets the ones it wants on, as later keys
 * win.
 */
const NoRights = { canConnect: false, canSendMessage: false, canViewProfile: false, canOpenMeatball: false };

/**
 * There is a thread but no right to send, and no right to connect, so neither Message nor Connect
 * fits.
 */
export const DefaultComponent: StoryObj<Args> = {
  args: { name: 'Some user name', biography: filler(547), messageThreadId: 'Some id', ...NoRights },
};

/**
 * An empty thread id counts as no thread, so canConnect can lead to the Connect button. The empty
 * biography leaves its paragraph out.
 */
export const WithMeatballButton: StoryObj<Args> = {
  args: {
    name: 'USER',
    biography: '',
    messageThreadId: '',
    ...NoRights,
    canConnect: true,
    canOpenMeatball: true,
  },
};
