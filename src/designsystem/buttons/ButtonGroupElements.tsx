import { Pressable, StyleSheet, View } from 'react-native';
import { memoByValue } from '../layout';
import { Text } from '../text';
import { hitSlopFor, palette, spacing } from '../tokens';
import { getButtonColor } from './buttonLooks';

export const Height = 40;
export const BorderRadius = 20;

type Props = {
  labels: string[];
  segmentWidth: number;
  /** "ghost" is the row that takes the presses; without it, the copy that shows through the highlight. */
  variant?: 'ghost';
  currentIndex?: number;
  onPress?: (index: number) => void;
};

function LabelRow({ labels, segmentWidth, variant, currentIndex, onPress }: Props) {
  const width = segmentWidth ? { width: segmentWidth } : styles.unmeasured;
  const line = { numberOfLines: 1, maxFontSizeMultiplier: 1.6 };

  if (!variant)
    return (
      <View testID="ButtonGroupElements-foreground" style={styles.row}>
        {labels.map((label, index) => (
          <View key={index} style={[styles.segment, width]}>
            <Text {...line} contrast="base" color={palette.neutral[1000]}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    );

  const corners = (index: number) =>
    index === 0 ? styles.first : index === labels.length - 1 && styles.last;
  return (
    <View testID="ButtonGroupElements-background" role="tablist" style={styles.row}>
      {labels.map((label, index) => (
        <Pressable
          key={index}
          role="tab"
          aria-selected={index === currentIndex}
          hitSlop={{ top: hitSlopFor(Height), bottom: hitSlopFor(Height) }}
          onPress={() => onPress?.(index)}
          style={[styles.segment, width, corners(index), { backgroundColor: getButtonColor({ variant }) }]}
        >
          <Text {...line} contrast="low">
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

export const ButtonGroupElements = memoByValue(LabelRow);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  segment: { height: Height, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.xxs },
  unmeasured: { flex: 1 },
  first: { borderTopLeftRadius: BorderRadius, borderBottomLeftRadius: BorderRadius },
  last: { borderTopRightRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
});
