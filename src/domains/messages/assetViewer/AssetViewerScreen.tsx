import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { NavigationHeaderTitle } from '#/core/navigators';
import { Loading } from '#/designsystem';
import type { ScreenProps } from '#/foundation/navigation';
import { OwnChannelContext, OwnChannelProvider, useOwnChannel } from '../openChannel';
import type { AssetViewerParams } from '../params';
import { AssetNavBarRightButtons } from './AssetNavBarRightButtons';
import { AssetViewerTemplate } from './AssetViewerTemplate';
import { useAssetViewerScreen } from './useAssetViewerScreen';

export function AssetViewerScreen({ route: { params } }: ScreenProps<'AssetViewer'>) {
  const state = useAssetViewerScreen(params);
  if (!state.channel) return <Loading />;
  return (
    <OwnChannelProvider channel={state.channel} asset={state.asset}>
      <AssetViewerHeader {...params} />
      <AssetViewerTemplate state={state} />
    </OwnChannelProvider>
  );
}

function AssetViewerHeader({ chatAssetId, chatAssetTitle }: AssetViewerParams) {
  const [navigation, own] = [useNavigation(), useOwnChannel()];
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <NavigationHeaderTitle title={chatAssetTitle} hasMoreActionsElement />,
      headerRight: () => (
        <OwnChannelContext value={own}>
          <AssetNavBarRightButtons assetId={chatAssetId} />
        </OwnChannelContext>
      ),
      headerBackVisible: false,
    });
  }, [navigation, own, chatAssetId, chatAssetTitle]);
  return null;
}
