import { PlayerAssetMenu } from './assetViewer/PlayerAssetMenu';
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
    </>
  );
}
