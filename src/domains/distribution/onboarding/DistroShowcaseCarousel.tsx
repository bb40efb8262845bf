import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShowcaseCarousel } from '#/core/components/ShowcaseCarousel/ShowcaseCarousel';
import { CloseOutlined, palette, TouchableIcon, type IconComponent } from '#/designsystem';
import { useIsReleaseStarting } from '../wizard/openWizard';
import { Cards } from './cards';
import { useDistroShowcaseCarousel } from './useDistroShowcaseCarousel';

/** On a dark disc, since any part of a picture may lie under it. */
const Cross: IconComponent = (props) => (
  <View style={styles.disc}>
    <CloseOutlined {...props} />
  </View>
);

export function DistroShowcaseCarousel() {
  const { handleClose } = useDistroShowcaseCarousel();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <ShowcaseCarousel
        cards={Cards}
        canLoop={false}
        autoPlayInterval={5000}
        isPaused={useIsReleaseStarting()}
      />
      <TouchableIcon
        doNotIncreaseHitSlop
        Icon={Cross}
        size={28}
        color={palette.neutral[100]}
        accessibilityLabel="Close"
        onPress={handleClose}
        style={[styles.close, { top: top + 20 - Padding }]}
      />
    </View>
  );
}

/** Makes the cross a target of 44. */
const Padding = 8;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  close: { position: 'absolute', right: 10 - Padding, padding: Padding, opacity: 0.8 },
  disc: { margin: -2, padding: 2, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
