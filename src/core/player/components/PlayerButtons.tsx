import { View } from 'react-native';
import type { AnalyticsInfo } from '../analyticsInfo';
import { NextFilled, PreviousFilled } from '../icons';
import { PlayerIconContainer } from './PlayerIconContainer';
import { PlayPauseButton } from './PlayPauseButton';
import { usePlayerButtonsLogic } from './usePlayerButtonsLogic';

type Props = {
  analyticsInfo: AnalyticsInfo;
  /** Keeps the play control in its place when a neighbour is hidden. */
  shouldRenderEmptyElements?: boolean;
  playIconSize?: number;
  playIconContainerSize?: number;
  navigateIconSize?: number;
  navigateIconContainerSize?: number;
};

/** The caller arranges the three in a row. */
export function PlayerButtons({
  analyticsInfo,
  shouldRenderEmptyElements = false,
  playIconSize = 20,
  playIconContainerSize = 36,
  navigateIconSize = 20,
  navigateIconContainerSize = 36,
}: Props) {
  const logic = usePlayerButtonsLogic({ navigateIconSize, navigateIconContainerSize });
  const { playerCurrentItem, commonIconContainerProps: container, commonIconProps: icon } = logic;
  if (!playerCurrentItem) return null;

  const spacer = shouldRenderEmptyElements && <View style={{ width: navigateIconContainerSize }} />;
  return (
    <>
      {logic.isPreviousIconVisible ? (
        <PlayerIconContainer
          {...container}
          accessibilityLabel="Previous"
          onPress={logic.handleOnPreviousPress}
        >
          <PreviousFilled {...icon} />
        </PlayerIconContainer>
      ) : (
        spacer
      )}
      <PlayPauseButton
        item={playerCurrentItem}
        size={playIconContainerSize}
        iconSize={playIconSize}
        analyticsInfo={analyticsInfo}
      />
      {logic.isNextIconVisible ? (
        <PlayerIconContainer {...container} accessibilityLabel="Next" onPress={logic.handleOnNextPress}>
          <NextFilled {...icon} />
        </PlayerIconContainer>
      ) : (
        spacer
      )}
    </>
  );
}
