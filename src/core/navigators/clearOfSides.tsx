import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

function BetweenSides({ children }: PropsWithChildren) {
  const { left, right } = useSafeAreaInsets();
  return <View style={[styles.fill, { paddingLeft: left, paddingRight: right }]}>{children}</View>;
}

/**
 * A phone held sideways has its camera at one side, and may have the system's buttons at the other. Each stack takes
 * this as its `screenLayout`, but not for a screen that holds a stack or fills the window. Headers do it by themselves.
 */
export const clearOfSides = ({ children }: { children: ReactElement }) => (
  <BetweenSides>{children}</BetweenSides>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
