/*
 * Supplies the listeners of the home tabs: a change of the navigator's state resets the player,
 * and a press on a tab records that tab as the last opened.
 */
import { playerReset } from '#/core/player';
import { keyboardStore } from '#/designsystem';
import { ScreenName } from '#/foundation/navigation';
import { setLasOpenedTab, type HomeTabName } from './lastScreenStore';
import { useReleasesTabAnalytics } from './useReleasesTabAnalytics';

export function useScreenListeners() {
  const { sendAnalytics } = useReleasesTabAnalytics();
  const screenListeners = ({ route }: { route: { name: string } }) => ({
    state: () => void playerReset(),
    tabPress() {
      if (route.name === ScreenName.Releases) void sendAnalytics();
      setLasOpenedTab(route.name as HomeTabName);
      // Clears the extra height that the screen being left may have set.
      keyboardStore.setAdditionalBottomContentHeight(0);
    },
  });
  return { screenListeners };
}
