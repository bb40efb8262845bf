import { useEffect } from 'react';
import { BottomSheetModalProvider } from '#/designsystem';
import { anOwner, aProject, aUserCardExtraInfo } from '#/devtools/schemaMocks.generated';
import {
  MockedGraphQLProvider,
  OpenButton,
  placeholderPortrait,
  Unlimited,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { ChannelInfoBottomSheet } from './ChannelInfoBottomSheet';
import { closeChannelInfoBottomSheet, openChannelInfoBottomSheet } from './channelInfoBottomSheetStore';
import { aChannelInfosQueryMock, aChannelUserInfosQueryMock } from './stories/mocks';

type Args = {
  canEditChannelProperties: boolean;
  projectDescription?: string;
  avatarUrl?: string;
  delay: number;
};

const id = 'owner-user-id';

// An answer can't leave out a field that was asked for, so what is absent is null.
function mocksOf({ projectDescription, avatarUrl, delay }: Args) {
  const projectById = aProject({
    name: 'My project name',
    description: projectDescription ?? null,
    creationDate: '2023-11-03T02:05:49.684Z',
    owner: anOwner({ id }),
  });
  const userCardExtraInfo = aUserCardExtraInfo({
    id,
    displayName: 'Owner display name',
    avatarUrl: avatarUrl ?? null,
  });
  const reply = { ...Unlimited, delay };
  return [
    aChannelInfosQueryMock({ ...reply, result: { projectById } }),
    aChannelUserInfosQueryMock({ ...reply, variables: { id }, result: { userCardExtraInfo } }),
  ];
}

function ChannelInfoBottomSheetStory(args: Args) {
  const { canEditChannelProperties } = args;
  useEffect(() => closeChannelInfoBottomSheet, []);
  const openSheet = () => openChannelInfoBottomSheet({ canEditChannelProperties, projectId: 'project-id' });
  return (
    <MockedGraphQLProvider mocks={mocksOf(args)}>
      <BottomSheetModalProvider>
        <OpenButton onPress={openSheet} />
        <ChannelInfoBottomSheet />
      </BottomSheetModalProvider>
    </MockedGraphQLProvider>
  );
}

export default {
  title: 'Domains/Messages/Components/ChannelInfoBottomSheet',
  component: ChannelInfoBottomSheetStory,
  argTypes: {
    canEditChannelProperties: { control: 'boolean' },
    projectDescription: { control: 'text' },
    avatarUrl: { control: 'text' },
    delay: { control: 'number' },
  },
} satisfies Meta<Args>;

const sheet = (args: Partial<Args>): StoryObj<Args> => ({
  args: { canEditChannelProperties: false, avatarUrl: placeholderPortrait(id), delay: 500, ...args },
});

export const Default = sheet({ projectDescription: 'My project description is not long, but enough.' });
export const LongDescription = sheet({
  projectDescription: `My project description is ${'very '.repeat(96)}long, but now it's enough.`,
});
export const NoDescriptionNoAvatar = sheet({ avatarUrl: undefined, delay: 0 });
export const Editable = sheet({
  canEditChannelProperties: true,
  projectDescription: 'My previous description',
  delay: 0,
});
