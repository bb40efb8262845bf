import { StyleSheet } from 'react-native';
import { palette } from '../tokens';

export const progressStyles = StyleSheet.create({
  track: {
    width: '100%',
    height: 4,
    borderRadius: 10,
    backgroundColor: palette.neutral[700],
    overflow: 'hidden',
  },
  fill: { height: 4, borderRadius: 10, backgroundColor: palette.primary[500] },
});
