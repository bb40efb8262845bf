/*
 * Loads what the asset viewer needs, then provides the channel to both the navigation header and
 * the body. The screen waits for the channel first, because the provider requires one; the
 * template deals with the remaining states.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { NavigationHeaderTitle } from '#/core/navigators';
import { Loading } from '#/designsystem';
import type { ScreenProps } from '#/foundation/navigation';
import { OwnChannelContext, OwnChannelProvider, useOwnChannel, type OwnChannel } from '../openChannel';
import type { AssetViewerParams } from '../params';
import { AssetNavBarRightButtons } from './AssetNavBarRightButtons';
import { AssetViewerTemplate } from './AssetViewerTemplate';
import { useAssetViewerScreen } from './useAssetViewerScreen';

export function AssetViewerScreen({ route: { params } }: ScreenProps<'AssetViewer'>) {
  const state = useAssetViewerScreen(params);
  if (!state.channel) return <Loading />;
  return (
    <OwnChannelProvider channel={state.channel} asset={state.asset}>
      <AssetViewerHeader params={params} />
      <AssetViewerTemplate state={state} />
    </OwnChannelProvider>
  );
}

const getAssetViewerNavigationOptions = (
  params: AssetViewerParams,
  own: OwnChannel,
): NativeStackNavigationOptions => ({
  headerTitle: () => <NavigationHeaderTitle title={params.chatAssetTitle} hasMoreActionsElement />,
  // The navigator renders this outside the screen's own tree, where the screen's provider doesn't
  // reach. The context value is therefore captured and provided again.
  headerRight: () => (
    <OwnChannelContext value={own}>
      <AssetNavBarRightButtons assetId={params.chatAssetId} name={params.chatAssetTitle} />
    </OwnChannelContext>
  ),
  headerBackVisible: false,
});

/**
 * Draws nothing itself. It is a component so that it can read the channel's context, which
 * `AssetViewerScreen` can't do, as it stands above the provider.
 */
function AssetViewerHeader({ params }: { params: AssetViewerParams }) {
  const [navigation, own] = [useNavigation(), useOwnChannel()];
  // A layout effect sets the options before the screen is painted. `own` is a dependency because
  // the header holds a captured copy, which would otherwise stay as it was when the channel's data
  // changes.
  useLayoutEffect(
    () => navigation.setOptions(getAssetViewerNavigationOptions(params, own)),
    [navigation, params, own],
  );
  return null;
}
