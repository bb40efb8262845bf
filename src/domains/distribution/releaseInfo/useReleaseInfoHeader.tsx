import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { HeaderWithSubtitle } from '#/core/navigators/HeaderWithSubtitle';
import { palette } from '#/designsystem';
import { PromoLinkIcon } from '../share/PromoLinkIcon';
import { getReleaseSubtitle } from '../visuals/formats';
import type { ReleaseListItemFragment } from './releaseInfo.generated';
import type { ReleaseInfoRoute } from './useCombinedQueryLogic';

export function useReleaseInfoHeader({
  releaseInfo,
  route: { params },
}: {
  releaseInfo?: ReleaseListItemFragment;
  route: ReleaseInfoRoute;
}) {
  const navigation = useNavigation();
  const { isInCatalogue } = params;
  const title = params.name ?? releaseInfo?.title ?? '';
  const subtitle = getReleaseSubtitle({
    numberOfTracks: params.numberOfTracks ?? releaseInfo?.numberOfTracks,
    primaryArtistsLabel: params.primaryArtistsLabel ?? releaseInfo?.primaryArtistsLabel,
  });
  // The opener may not know yet that the release has been paused.
  const promoLink = releaseInfo ? releaseInfo.promolink?.url : params.promoLink;
  const isInTheFuture = releaseInfo?.releaseDateIsInTheFuture ?? false;

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerShown: true,
      headerTitleAlign: 'center',
      headerTransparent: !isInCatalogue,
      // The navigator's own; the stack gives every screen the application's.
      headerBackVisible: false,
      headerTitle: () => <HeaderWithSubtitle title={title} subtitle={subtitle} />,
      headerRight: () => (
        <PromoLinkIcon
          promoLink={promoLink}
          releaseName={title}
          isReleaseDateInTheFuture={isInTheFuture}
          color={palette.neutral[50]}
        />
      ),
    } satisfies NativeStackNavigationOptions);
  }, [navigation, title, subtitle, promoLink, isInTheFuture, isInCatalogue]);
}
