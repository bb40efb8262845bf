import { palette } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { LoopOutlined } from '../icons';
import type { PlayerItem } from '../items';
import { playerStore } from '../store/playerStore';
import { PlayerIconContainer } from './PlayerIconContainer';

type Props = { item: Pick<PlayerItem, 'url' | 'title'>; size: number; iconSize: number };

export function GoogleCastReplayButton({ item: { url, title }, size, iconSize }: Props) {
  async function replay() {
    const { doGoogleCastReplay } = playerStore.getState();
    if (doGoogleCastReplay) await doGoogleCastReplay({ url, title });
    else log.error('[Google cast] doGoogleCastReplay fn is undefined', EventIds.GoogleCastError);
  }

  return (
    <PlayerIconContainer size={size} accessibilityLabel="Replay" onPress={replay}>
      <LoopOutlined size={iconSize} color={palette.neutral[900]} />
    </PlayerIconContainer>
  );
}
