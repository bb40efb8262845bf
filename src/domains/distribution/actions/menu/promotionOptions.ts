import { LinkFilled, showFailure, StartOutlined } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { openOutside } from '#/foundation/web/openOutside';
import { TrendingUpOutlined } from '../../icons';
import type { MyReleasesListItemFragment as Release } from '../../releaseList/releaseList.generated';
import { useShareRelease } from '../../share/useShareRelease';
import { afterMenu, type OptionBuilder } from './options';

const sharableLinkOf = ({ permissions, promolink }: Release) =>
  permissions.canSharePromolink ? promolink?.url : undefined;

const getReleaseListItemOpenPromolinkSheetOption: OptionBuilder = ({ release }) => {
  if (!release.permissions.canShare) return undefined;
  const link = sharableLinkOf(release);
  return {
    text: 'Open Promolink',
    Icon: LinkFilled,
    onPress: afterMenu(() =>
      link
        ? openOutside(link)
        : showFailure('Your promolink URL is being generated and will be available soon!'),
    ),
  };
};

export const useReleaseListItemOpenPromolinkSheet = () => ({ getReleaseListItemOpenPromolinkSheetOption });

export function useReleaseListItemShareSheet() {
  const { handleOnShareRelease } = useShareRelease();
  const getReleaseListItemShareSheetOption: OptionBuilder = ({ release }) => {
    if (!release.permissions.canShare) return undefined;
    const shared = {
      promoLink: sharableLinkOf(release),
      releaseName: release.title,
      isReleaseDateInTheFuture: release.releaseDateIsInTheFuture,
    };
    return { text: 'Share on socials', Icon: StartOutlined, onPress: () => handleOnShareRelease(shared) };
  };
  return { getReleaseListItemShareSheetOption };
}

const getReleaseListItemTrendsSheetOption: OptionBuilder = ({ release }) => {
  const { permissions, upc, title, coverUrls, promolink, numberOfTracks, primaryArtistsLabel } = release;
  if (!permissions.canManage) return undefined;
  // A browser's address would spell out a null.
  const known = {
    name: title,
    coverUrl: coverUrls?.small ?? undefined,
    promoLink: promolink?.url ?? undefined,
  };
  return {
    text: 'See trends',
    Icon: TrendingUpOutlined,
    onPress: afterMenu(() =>
      navigate(ScreenName.ReleaseInfo, { upc, ...known, numberOfTracks, primaryArtistsLabel }),
    ),
  };
};

export const useReleaseListItemTrendsSheet = () => ({ getReleaseListItemTrendsSheetOption });
