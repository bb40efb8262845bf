/*
 * Offers the time periods as a row of buttons. The selection lives with the caller:
 * `getTimeFilterButtons` turns it into entries, and `TimeFilter` only draws them.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, spacing } from '#/designsystem';
import { TimeFilters } from './timeFilters';

type Entry = { title: string; onPress: () => void; isActive: boolean; isDisabled: boolean };

/**
 * While busy, the other periods are disabled and the selected one is not: with '1M' selected,
 * '1W', '3M' and '1Y' are blocked.
 */
export const getTimeFilterButtons = (
  selected: TimeFilters,
  select: (period: TimeFilters) => void,
  isBusy: boolean,
) =>
  Object.values(TimeFilters).map((period): Entry => ({
    title: period,
    onPress: () => select(period),
    isActive: period === selected,
    isDisabled: isBusy && period !== selected,
  }));

/**
 * `isActive` is taken out before the spread, so `Button` gets only its effect. Titles serve as
 * keys and must differ.
 */
export function TimeFilter({ buttonProps, style }: { buttonProps: Entry[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.row, style]}>
      {buttonProps.map(({ isActive, ...button }) => (
        <Button
          key={button.title}
          {...button}
          isRounded
          size="sm"
          variant={isActive ? 'secondary' : 'ghost'}
          accessibilityLabel={isActive ? `${button.title}, selected` : undefined}
          titleStyle={styles.title}
          style={styles.button}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginVertical: spacing.md },
  button: { flex: 1, minHeight: 44 },
  title: { fontWeight: '700' },
});
