import { PlayerAssetMenu } from './assetViewer/PlayerAssetMenu';
import { MessageMenu } from './message/menu/MessageMenu';

export function Sheets() {
  return (
    <>
      <MessageMenu />
      <PlayerAssetMenu />
    </>
  );
}
