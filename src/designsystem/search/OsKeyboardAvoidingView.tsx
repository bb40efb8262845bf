import type { PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { useFixMaxHeightOnMount } from './useFixMaxHeightOnMount';

export function OsKeyboardAvoidingView({
  children,
  style,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { onMountHeightFix } = useFixMaxHeightOnMount();
  return (
    <KeyboardAvoidingView
      keyboardVerticalOffset={0}
      style={[styles.area, { maxHeight: onMountHeightFix }, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: 'space-between' } });
