/*
 * Lays out a row's children side by side in a touchable background. A disabled row ignores presses
 * and is dimmed to 0.4.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { TouchableBackgroundColor } from '#/designsystem';

type Props = PropsWithChildren<{ onPress?: () => unknown; isDisabled?: boolean; testID?: string }>;

/**
 * The handler is optional and looked up at the press, so a row without one can be touched with no
 * effect.
 */
export function ListItemContainer({ children, onPress, isDisabled = false, testID }: Props) {
  return (
    <TouchableBackgroundColor
      testID={testID}
      disabled={isDisabled}
      onPress={() => onPress?.()}
      style={[styles.row, isDisabled && styles.disabled]}
    >
      {children}
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  row: { margin: 1, flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.4 },
});
