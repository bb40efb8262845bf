import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { NavigationHeaderTitle } from '#/core/navigators';
import type { ScreenProps } from '#/foundation/navigation';
import type { AssetViewerParams } from '../params';
import { AssetNavBarRightButtons } from './AssetNavBarRightButtons';
import { AssetViewerTemplate } from './AssetViewerTemplate';
import { useAssetViewerScreen } from './useAssetViewerScreen';

const getAssetViewerNavigationOptions = (params: AssetViewerParams): NativeStackNavigationOptions => ({
  headerTitle: () => <NavigationHeaderTitle title={params.chatAssetTitle} hasMoreActionsElement />,
  headerRight: () => <AssetNavBarRightButtons assetId={params.chatAssetId} />,
  headerBackVisible: false,
});

export function AssetViewerScreen({ route: { params }, navigation }: ScreenProps<'AssetViewer'>) {
  useLayoutEffect(() => navigation.setOptions(getAssetViewerNavigationOptions(params)), [navigation, params]);
  return <AssetViewerTemplate state={useAssetViewerScreen(params)} />;
}
