import { StyleSheet } from 'react-native';
import {
  CommonHitSlopProps,
  TouchableBackgroundColor,
  type TouchableBackgroundColorProps,
} from '#/designsystem';

export const RoundButton = (props: Omit<TouchableBackgroundColorProps, 'style'>) => (
  <TouchableBackgroundColor hitSlop={CommonHitSlopProps} style={styles.circle} {...props} />
);

const styles = StyleSheet.create({
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
