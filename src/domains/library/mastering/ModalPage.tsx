import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { spacing } from '#/designsystem';

/** As wide as a row of controls may grow on a tablet. */
export const ControlsMaxWidth = 480;

type Props = PropsWithChildren<{ footer?: ReactNode; contentStyle?: StyleProp<ViewStyle> }>;

/** Content that scrolls when it must, above a footer that stays. */
export function ModalPage({ footer, contentStyle, children }: Props) {
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={[styles.content, contentStyle]}>
        {children}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.md, paddingTop: spacing.xl, paddingBottom: spacing.xs },
  footer: {
    width: '100%',
    maxWidth: ControlsMaxWidth + 2 * spacing.md,
    alignSelf: 'center',
    padding: spacing.md,
    gap: spacing.md,
  },
});
