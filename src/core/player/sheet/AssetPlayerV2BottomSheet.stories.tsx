import { useEffect } from 'react';
import { BottomActionSheet, Button, ConfirmBottomSheet, spacing } from '#/designsystem';
import {
  aGetAccountInformationQueryMock,
  ApolloMockedProviderDecorator,
  SheetHostDecorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { LibraryItemInfo, useLibraryMenu } from '#/domains/library/actions';
import { playerReset } from '../actions/reset';
import { playerStore } from '../store/playerStore';
import { AssetPlayerV2BottomSheet } from './AssetPlayerV2BottomSheet';
import { closeAssetPlayerV2BottomSheet, openAssetPlayerV2BottomSheet } from './assetPlayerV2BottomSheetStore';
import { anAssetPlayerV2CurrentItemMock, type PlayerItemTraits } from './stories/mocks';

function takePlayer() {
  void playerReset();
  return () => {
    closeAssetPlayerV2BottomSheet();
    playerStore.set('leaveStory', { playerState: 'Paused', currentItem: undefined });
  };
}

function PlayerStory({ title, isMaster, isReleased }: PlayerItemTraits) {
  const menus = useLibraryMenu();
  useEffect(() => takePlayer(), []);
  function open() {
    const currentItem = anAssetPlayerV2CurrentItemMock({
      assetId: 'story-asset-id',
      isMaster,
      isReleased,
      title,
    });
    playerStore.set('showStory', { currentItem });
    openAssetPlayerV2BottomSheet({ interactionSource: 'Popover', analyticsApplication: 'Mastering' });
  }
  return (
    <>
      <Button title="Open player bottom sheet" onPress={open} style={{ margin: spacing.md }} />
      <BottomActionSheet />
      <AssetPlayerV2BottomSheet ItemInfo={LibraryItemInfo} {...menus} />
      <ConfirmBottomSheet />
    </>
  );
}

export default {
  title: 'Core/Player/AssetPlayerV2BottomSheet',
  component: PlayerStory,
  decorators: [SheetHostDecorator, ApolloMockedProviderDecorator],
  argTypes: {
    title: { control: 'text' },
    isMaster: { control: 'boolean' },
    isReleased: { control: 'boolean' },
  },
  args: {
    title: 'Running Man',
    isMaster: true,
    isReleased: true,
    mocks: [aGetAccountInformationQueryMock()],
  },
} satisfies Meta<PlayerItemTraits>;

export const Default: StoryObj = {};
