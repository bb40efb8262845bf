import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyboardStore, spacing } from '#/designsystem';
import { InteractionSource, type AnalyticsApplication } from '#/foundation/analytics';
import { ScreenName } from '#/foundation/navigation';
import { AssetPlayerV2 } from './AssetPlayerV2';

/** The mini player bar. It shows nothing while no item is current. */
export function ActiveTrackPlayer({ analyticsApplication }: { analyticsApplication: AnalyticsApplication }) {
  const { name } = useRoute();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => () => keyboardStore.setAdditionalBottomContentHeight(0), []);

  const reportHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    keyboardStore.setAdditionalBottomContentHeight(
      name === ScreenName.Library ? nativeEvent.layout.height : 0,
    );
  const isAtScreenEdge = name === ScreenName.LibraryAlbum || name === ScreenName.LibraryFolder;

  return (
    <AssetPlayerV2
      analyticsInfo={{ interactionSource: InteractionSource.Popover, analyticsApplication }}
      onLayout={reportHeight}
      style={{
        paddingHorizontal: 3,
        alignItems: 'center',
        paddingBottom: isAtScreenEdge ? bottom || spacing.lg : 0,
      }}
    />
  );
}
