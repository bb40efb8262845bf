import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShowcaseCarousel } from '#/core/components/ShowcaseCarousel/ShowcaseCarousel';
import { CloseOutlined, palette, TouchableIcon } from '#/designsystem';
import { Cards } from './cards';
import { useDistroShowcaseCarousel } from './useDistroShowcaseCarousel';

export function DistroShowcaseCarousel() {
  const { handleClose } = useDistroShowcaseCarousel();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <ShowcaseCarousel cards={Cards} canLoop={false} autoPlayInterval={5000} />
      <TouchableIcon
        doNotIncreaseHitSlop
        Icon={CloseOutlined}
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
  close: {
    position: 'absolute',
    right: 10 - Padding,
    padding: Padding,
    opacity: 0.8,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
