/*
 * Renders one pressable row of the settings list, with an icon, a title, and optionally a spinner
 * and a second icon at the right. Rows placed under each other look like one card, because each
 * rounds only the corners its position calls for; the caller has to pass positions that fit the
 * order.
 */
import { StyleSheet } from 'react-native';
import {
  LoadingIndicator,
  Text,
  TouchableBackgroundColor,
  palette,
  spacing,
  type IconComponent,
} from '#/designsystem';

type Props = {
  /**
   * Also read out as the row's accessible name.
   */
  title: string;
  Icon: IconComponent;
  /**
   * Called without the press event, and its result is dropped, so an async handler must deal with
   * its own failures.
   */
  onPress: () => unknown;
  /**
   * Tints the title and both icons; left out, they are near the light end of the palette's
   * neutrals.
   */
  color?: string;
  AddonRight?: IconComponent;
  /**
   * Adds the spinner before AddonRight and announces the row as busy; onPress stays connected
   * meanwhile.
   */
  isBusy?: boolean;
  /** Where the row stands in its group, which reads as one card. */
  position?: 'single' | 'first' | 'middle' | 'last';
};

export function SettingsItem({
  title,
  Icon,
  onPress,
  color,
  AddonRight,
  isBusy,
  position = 'single',
}: Props) {
  const ink = color ?? palette.neutral[50];
  // A single row both begins and ends its group and gets four round corners; a middle row gets
  // none.
  const beginsGroup = position === 'single' || position === 'first';
  const endsGroup = position === 'single' || position === 'last';
  return (
    <TouchableBackgroundColor
      aria-label={title}
      aria-busy={isBusy}
      defaultColor={palette.neutral[900]}
      pressedColor={palette.neutral[800]}
      onPress={() => onPress()}
      style={[styles.row, beginsGroup && styles.top, endsGroup && styles.bottom]}
    >
      <Icon size={24} color={ink} />
      <Text color={ink} style={styles.title}>
        {title}
      </Text>
      {isBusy && <LoadingIndicator size={24} />}
      {AddonRight && <AddonRight size={24} color={ink} />}
    </TouchableBackgroundColor>
  );
}

/**
 * The margin of 2 leaves a thin line between rows of a group. The bottom style comes later in the
 * row's style list, so its larger margin replaces it and separates the groups.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    marginHorizontal: spacing.md,
    marginBottom: 2,
  },
  top: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  bottom: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12, marginBottom: spacing.sm },
  title: { flex: 1 },
});
