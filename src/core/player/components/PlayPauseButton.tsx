import { LoadingIndicator, palette, PlayFilled } from '#/designsystem';
import { getAnalytics } from '#/foundation/analytics';
import { log } from '#/foundation/logging';
import { playerToggle } from '../actions/play';
import type { AnalyticsInfo } from '../analyticsInfo';
import { PauseFilled } from '../icons';
import type { PlayerItem } from '../items';
import { useItemPlayState } from '../store/playerStore';
import { GoogleCastReplayButton } from './GoogleCastReplayButton';
import { PlayerIconContainer } from './PlayerIconContainer';

type Props = { item: PlayerItem; size: number; iconSize: number; analyticsInfo: AnalyticsInfo };

async function toggle(item: PlayerItem, { interactionSource, analyticsApplication }: AnalyticsInfo) {
  if (!item.url) log.debug('No audio sound');
  if (await playerToggle(item))
    await getAnalytics().trackAssetPlayedFromPlayerItem(item, interactionSource, analyticsApplication);
}

export function PlayPauseButton({ item, size, iconSize, analyticsInfo }: Props) {
  const state = useItemPlayState(item.id);
  if (state === 'Loading') return <LoadingIndicator size={size} />;
  if (state === 'Reached end') return <GoogleCastReplayButton item={item} size={size} iconSize={iconSize} />;

  const Icon = state === 'Playing' ? PauseFilled : PlayFilled;
  return (
    <PlayerIconContainer
      size={size}
      accessibilityLabel={state === 'Playing' ? 'Pause' : 'Play'}
      onPress={() => toggle(item, analyticsInfo)}
    >
      <Icon size={iconSize} color={palette.neutral[900]} />
    </PlayerIconContainer>
  );
}
