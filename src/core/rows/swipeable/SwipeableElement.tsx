/*
 * Draws one action button of a swiped row and runs its action. While the action is under way the
 * button is disabled and shows a spinner in place of its icon, so it cannot be started twice.
 * Success calls `onDone`, which closes the row.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LoadingIndicator, Text, useBusyAction, type IconComponent } from '#/designsystem';

/**
 * SwipeableListItem multiplies this by the number of actions to know how far a row opens, so each
 * cell must be exactly this wide: two actions need 140.
 */
export const ActionWidth = 70;

export type RightAction = {
  text: string;
  backgroundColor: string;
  textColor: string;
  Icon: IconComponent;
  /** Reports its own failures. After one, the row stays open for another try. */
  onPress: () => unknown;
  loadingStrokeColor?: string;
};

type Props = RightAction & { onDone: () => void };

export function SwipeableElement({
  text,
  backgroundColor,
  textColor,
  Icon,
  loadingStrokeColor,
  onPress,
  onDone,
}: Props) {
  const [isBusy, whileBusy] = useBusyAction();
  return (
    <TouchableOpacity
      role="button"
      aria-label={text}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={() =>
        whileBusy(onPress).then(
          () => onDone(),
          () => {},
        )
      }
      style={[styles.cell, { backgroundColor }]}
    >
      {isBusy ? (
        <LoadingIndicator size={24} strokeColor={loadingStrokeColor} />
      ) : (
        <Icon size={24} color={textColor} />
      )}
      <Text color={textColor}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: { width: ActionWidth, alignItems: 'center', justifyContent: 'center' },
});
