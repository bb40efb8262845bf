import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableBackgroundColor } from '#/designsystem';
import { IconRowContainer, IconRowMinWidth } from './IconRowContainer';

type Props = PropsWithChildren<{
  onPress?: () => unknown;
  isDisabled?: boolean;
  /** For a row that unfolds. */
  isExpanded?: boolean;
  /** A button at the row's end. It lies over the row: inside it, a screen reader could not reach it. */
  button?: ReactNode;
}>;

export function ListItemContainer({ children, onPress, isDisabled = false, isExpanded, button }: Props) {
  return (
    <View style={[styles.frame, isDisabled && styles.disabled]}>
      <TouchableBackgroundColor
        disabled={isDisabled}
        aria-expanded={isExpanded}
        onPress={() => onPress?.()}
        style={[styles.row, !!button && styles.beforeButton]}
      >
        {children}
      </TouchableBackgroundColor>
      {!!button && <IconRowContainer style={styles.button}>{button}</IconRowContainer>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { margin: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  beforeButton: { paddingRight: IconRowMinWidth },
  button: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  disabled: { opacity: 0.4 },
});
