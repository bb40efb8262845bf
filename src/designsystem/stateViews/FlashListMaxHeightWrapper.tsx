import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useComponentSize } from '../layout';

/** Tells a list the height it has, so that its empty state can fill it. The height is 0 until measured. */
export function FlashListMaxHeightWrapper({ render }: { render: (size: { height: number }) => ReactNode }) {
  const [{ height }, onLayout] = useComponentSize();
  return (
    <View style={styles.area} onLayout={onLayout}>
      {render({ height })}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
