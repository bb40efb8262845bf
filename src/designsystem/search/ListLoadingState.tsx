import { StyleSheet, View } from 'react-native';
import { Loading } from '../loading';
import { OsKeyboardAvoidingView } from './OsKeyboardAvoidingView';

export function ListLoadingState({ isItemsPresent }: { isItemsPresent?: boolean }) {
  const loading = <Loading text="Loading..." />;
  return isItemsPresent ? (
    <View style={[styles.row, styles.aboveItems]}>{loading}</View>
  ) : (
    <OsKeyboardAvoidingView style={[styles.row, styles.alone]}>{loading}</OsKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  aboveItems: { height: 100 },
  alone: { padding: 10 },
});
