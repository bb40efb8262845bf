import { palette } from '#/designsystem';
import { playerSkipToNext, playerSkipToPrevious } from '../actions/skip';
import { neighbours } from '../queue/neighbours';
import { usePlayerStore } from '../store/playerStore';

type Sizes = { navigateIconContainerSize: number; navigateIconSize: number };

export function usePlayerButtonsLogic({ navigateIconContainerSize, navigateIconSize }: Sizes) {
  const { isDisabled, ...shown } = usePlayerStore((state) => ({
    ...neighbours(state),
    playerCurrentItem: state.currentItem,
    isDisabled: state.playerState === 'Loading',
  }));
  return {
    ...shown,
    handleOnPreviousPress: playerSkipToPrevious,
    handleOnNextPress: playerSkipToNext,
    commonIconContainerProps: {
      size: navigateIconContainerSize,
      backgroundColor: palette.neutral[1000],
      isDisabled,
    },
    commonIconProps: { size: navigateIconSize, color: palette.neutral[50] },
  };
}
