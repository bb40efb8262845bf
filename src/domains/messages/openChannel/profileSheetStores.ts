/*
 * Keeps what the two profile sheets show, a list of entries in one and a single user in the other,
 * so that either can be opened by a plain function call. The hook for the single profile merges
 * the sheet's data with profileChannelStore, which opening the sheet doesn't fill: a screen has to
 * do that separately.
 */
import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import { createStore } from '#/foundation/store';

export type ProfilesItem = {
  avatarUrl: string;
  text: string;
  subtext?: string;
  shouldBeHidden: boolean;
  onPress(): void;
};

export const [profilesBottomSheetStore, useProfilesSheet] = createSheetStore<ProfilesItem[]>(
  'profilesBottomSheetStore',
  BottomSheetKeys.PROFILES,
);

export const openProfilesBottomSheet = profilesBottomSheetStore.open;

/**
 * Until the sheet has data, `items` is an empty list, so a caller can map over it without a check.
 */
export function useProfilesBottomSheetStoreValues() {
  const { data: items = [], ...rest } = useProfilesSheet();
  return { ...rest, items };
}

type ProfileOptions = { meatballOnPress(): void };

const [profileSheet, useProfileSheet] = createSheetStore<{ userId: string; options?: ProfileOptions }>(
  'profileBottomSheetStore',
  BottomSheetKeys.PROFILE,
);

/** The channel over which a profile opens. It outlasts the sheet. */
export const [profileChannelStore, useProfileChannelStore] = createStore('profileChannelStore', {
  channelId: '',
  isOneToOneChat: false,
});

export const profileBottomSheetStore = profileSheet;
export const openProfileBottomSheet = (userId: string, options?: ProfileOptions) =>
  profileSheet.open({ userId, options });

/**
 * Before a profile is opened, userId and options are undefined, while the channel values are still
 * present.
 */
export function useProfileBottomSheetStoreValues() {
  const { data, ...rest } = useProfileSheet();
  return { ...rest, userId: data?.userId, options: data?.options, ...useProfileChannelStore((all) => all) };
}
