/*
 * Opens the sheet of several profiles with a chosen number of sample users. The button puts them
 * into the sheet's store, and ProfilesBottomSheet reads its rows from there, so no props pass
 * between the two.
 */
import { BottomSheetModalProvider, Button, Container } from '#/designsystem';
import type { Meta, StoryObj } from '#/devtools/storyKit';
import { openProfilesBottomSheet } from '../openChannel/profileSheetStores';
import { users } from '../stories/users';
import { ProfilesBottomSheet } from './ProfilesBottomSheet';

type Args = { numberOfProfiles: number };

/**
 * slice stops at the end of the samples, so too high a number gives them all.
 */
const ProfilesBottomSheetStory = ({ numberOfProfiles }: Args) => (
  <BottomSheetModalProvider>
    <Container isPageLayout>
      <Button
        isRounded
        title={`${numberOfProfiles} profiles`}
        onPress={() => openProfilesBottomSheet(users.slice(0, numberOfProfiles))}
      />
    </Container>
    <ProfilesBottomSheet />
  </BottomSheetModalProvider>
);

export default {
  title: 'Domains/Messages/Components/ProfilesBottomSheet',
  component: ProfilesBottomSheetStory,
  argTypes: { numberOfProfiles: { control: 'number', min: 1, max: users.length } },
} satisfies Meta<Args>;

export const SingleProfile: StoryObj<Args> = { args: { numberOfProfiles: 1 } };
/**
 * Not above six, so the sheet is given no snap points.
 */
export const FourProfiles: StoryObj<Args> = { args: { numberOfProfiles: 4 } };
/**
 * Above six, so the sheet gets its two stops, provided there are as many samples.
 */
export const TenProfiles: StoryObj<Args> = { args: { numberOfProfiles: 10 } };
export const MultipleProfiles: StoryObj<Args> = { args: { numberOfProfiles: users.length } };
