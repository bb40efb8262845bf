import { AnalyticsApplication, CtaGoal, CtaType, InteractionSource, getAnalytics } from '#/core/analytics';
import { ScreenName } from '#/core/navigation';
import { playerReset } from '#/core/player';
import { keyboardStore } from '#/designsystem';
import { setLasOpenedTab, type HomeTabName } from './lastScreenStore';

const trackReleasesPress = () =>
  getAnalytics().trackCTAClicked(
    {
      ctaGoal: CtaGoal.ViewDistributionTrends,
      ctaType: CtaType.Button,
      interactionSource: InteractionSource.MobileNav,
    },
    AnalyticsApplication.Distribution,
  );

export const screenListeners = ({ route }: { route: { name: string } }) => ({
  state: () => void playerReset(),
  tabPress() {
    if (route.name === ScreenName.Releases) void trackReleasesPress();
    setLasOpenedTab(route.name as HomeTabName);
    keyboardStore.setAdditionalBottomContentHeight(0);
  },
});
