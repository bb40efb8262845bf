/*
 * Mounts the menus and bottom sheets of the messages domain side by side, so that one element
 * brings them all. They get no props here, so what they show and when they open is not decided by
 * this parent.
 */
import { PlayerAssetMenu } from './assetViewer/PlayerAssetMenu';
import { CreateChannelBottomSheet } from './channelSheets/create/CreateChannelBottomSheet';
import { ChannelInfoBottomSheet } from './channelSheets/info/ChannelInfoBottomSheet';
import { JoinChannelBottomSheet } from './channelSheets/join/JoinChannelBottomSheet';
import { MessageMenu } from './message/menu/MessageMenu';
import { ProfileBottomSheet } from './profile/ProfileBottomSheet';
import { ProfilesBottomSheet } from './profile/ProfilesBottomSheet';

export function Sheets() {
  return (
    <>
      <MessageMenu />
      <PlayerAssetMenu />
      <ProfilesBottomSheet />
      <ProfileBottomSheet />
      <ChannelInfoBottomSheet />
      <CreateChannelBottomSheet />
      <JoinChannelBottomSheet />
    </>
  );
}
