import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { ShowcaseCardProps } from '#/core/components/ShowcaseCarousel/ShowcaseCarousel';
import { spacing, Text } from '#/designsystem';
import { CardBody, CardParagraph } from './CardBody';
import { DistroCarouselCard } from './DistroCarouselCard';
import { useIsReleaseStarting } from '../wizard/openWizard';
import { useDistroShowcaseCarousel } from './useDistroShowcaseCarousel';

const Pictures = {
  stores: require('../../../../assets/distribution/showcase/dsp-tiles.png') as number,
  artist: require('../../../../assets/distribution/showcase/female-artist-guitar.png') as number,
  badge: require('../../../../assets/distribution/showcase/verified-badge.png') as number,
  migration: require('../../../../assets/distribution/showcase/distributor-migration.png') as number,
  releases: require('../../../../assets/distribution/showcase/releases-tiles.png') as number,
};

const Picture = ({ source }: { source: number }) => (
  <Image
    accessibilityLabel=""
    source={source}
    contentFit="cover"
    contentPosition={{ top: '28%', left: '50%' }}
    style={styles.picture}
  />
);

const ListenersOverlay = () => (
  <View style={styles.overlay}>
    <View>
      <Text size="lg" style={styles.listeners}>
        100k+
      </Text>
      <Text size="xs">monthly listeners</Text>
    </View>
    <Image accessibilityLabel="" source={Pictures.badge} style={styles.badge} />
  </View>
);

function useButtons() {
  const { createNewReleaseAndOpenWizard, importRelease } = useDistroShowcaseCarousel();
  const start = {
    buttonPrimaryText: 'Start a release',
    buttonPrimaryOnPress: createNewReleaseAndOpenWizard,
    isButtonPrimaryLoading: useIsReleaseStarting(),
  };
  return {
    start,
    import: { buttonPrimaryText: 'Import a release', buttonPrimaryOnPress: importRelease },
    both: { ...start, buttonSecondaryText: 'Import a release', buttonSecondaryOnPress: importRelease },
  };
}

const Confidence = [
  { main: 'Your music stays up', secondary: 'Keep earning royalties even if you cancel.' },
  { main: 'Fast & reliable support', secondary: 'Get your release approved in as little as 2 days.' },
  { main: 'Spotify Preferred Partner exclusive perks', secondary: 'Get instant profile verification.' },
];

const Migration = [
  { main: 'Save money by switching from your current distributor' },
  { main: 'Simply submit your Spotify or Apple Music release URL' },
  { main: 'Keep your play counts and playlist inclusions' },
];

const OnceLive = [
  {
    main: 'Powerful promo tools',
    secondary: 'Pre-save campaigns, custom links, Spotify verification, lyrics, and pro services.',
  },
  { main: 'Track performance', secondary: 'Advanced stats on streams, downloads, and fan insights.' },
  { main: 'Get paid easily', secondary: 'Choose your payout method, access reports, and manage splits.' },
];

const StoresCard = (props: ShowcaseCardProps) => (
  <DistroCarouselCard
    {...props}
    {...useButtons().both}
    image={<Picture source={Pictures.stores} />}
    title="Release your music to 150+ stores now, it will stay live forever!"
    body={
      <CardParagraph>
        Our Release Care team makes sure that your tracks go live in as little as 2 days. Keep up to 100% of
        your royalties.
      </CardParagraph>
    }
  />
);

const ConfidenceCard = (props: ShowcaseCardProps) => (
  <DistroCarouselCard
    {...props}
    {...useButtons().start}
    image={<Picture source={Pictures.artist} />}
    overlay={<ListenersOverlay />}
    title="Release with confidence"
    body={<CardBody items={Confidence} />}
  />
);

const MigrationCard = (props: ShowcaseCardProps) => (
  <DistroCarouselCard
    {...props}
    {...useButtons().import}
    image={<Picture source={Pictures.migration} />}
    title="Easily migrate your releases into TAVRO"
    body={<CardBody items={Migration} />}
  />
);

const OnceLiveCard = (props: ShowcaseCardProps) => (
  <DistroCarouselCard
    {...props}
    {...useButtons().both}
    image={<Picture source={Pictures.releases} />}
    title="What to expect once your release is live?"
    body={<CardBody items={OnceLive} />}
  />
);

export const Cards = [StoresCard, ConfidenceCard, MigrationCard, OnceLiveCard];

const styles = StyleSheet.create({
  picture: { flex: 1 },
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: spacing.md,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
  },
  listeners: { lineHeight: 20, fontWeight: '700' },
  badge: { height: 36, width: 90 },
});
