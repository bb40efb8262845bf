import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A scrolling column that stays readable in a wide window and ends above the system's bar. */
export function SettingsPage({ contentContainerStyle, ...props }: ScrollViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      {...props}
      contentContainerStyle={[styles.column, { paddingBottom: bottom }, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ column: { alignSelf: 'center', width: '100%', maxWidth: 640 } });
