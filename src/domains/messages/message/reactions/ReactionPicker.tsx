/*
 * Shows the available reactions in a row of checkboxes and tells the caller which kind was
 * pressed. It keeps no state: the caller says which are chosen, and decides whether a pick adds or
 * removes.
 */
import { StyleSheet, View } from 'react-native';
import { getTransparentColor, palette, spacing, TouchableBackgroundColor } from '#/designsystem';
import { availableReactionData } from './reactions';
import { ReactionWrapper } from './ReactionWrapper';

type Props = { isChosen: (type: string) => boolean; onPick: (type: string) => void };

/**
 * isChosen is called twice for each reaction on a draw, so it should be quick and free of side
 * effects.
 */
export function ReactionPicker({ isChosen, onPick }: Props) {
  return (
    <View style={styles.picker}>
      {availableReactionData.map(({ type, icon }) => (
        <TouchableBackgroundColor
          key={type}
          role="checkbox"
          aria-checked={isChosen(type)}
          aria-label={icon}
          defaultColor={isChosen(type) ? getTransparentColor(palette.primary[500], 0.4) : undefined}
          pressedColor={palette.neutral[700]}
          onPress={() => onPick(type)}
          style={styles.reaction}
        >
          <ReactionWrapper icon={icon} height={24} />
        </TouchableBackgroundColor>
      ))}
    </View>
  );
}

/**
 * Eight cells of at most 44 need 352. In a narrower row they shrink evenly, and in a wider one the
 * rest becomes space between them.
 */
const styles = StyleSheet.create({
  picker: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.sm },
  reaction: {
    flex: 1,
    maxWidth: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
