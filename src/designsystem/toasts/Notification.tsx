import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { TouchableIcon } from '../buttons';
import { CheckCircleFilled, CloseOutlined, InfoFilled } from '../icons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import type { NotificationEntry } from './notificationStore';

type Props = Pick<NotificationEntry, 'variant' | 'content' | 'onPress' | 'timeout'> & {
  kind: 'persistent' | 'temporary';
  onClose: () => void;
};

const FadeDuration = 200;

export function AnimatedWrapper({ children }: { children: ReactNode }) {
  return (
    <Animated.View
      entering={FadeIn.duration(FadeDuration)}
      exiting={FadeOut.duration(FadeDuration)}
      style={styles.wrapper}
    >
      {children}
    </Animated.View>
  );
}

export function Notification({ variant = 'success', content, kind, timeout, onPress, onClose }: Props) {
  const onTimeout = useEffectEvent(onClose);
  useEffect(() => {
    if (kind !== 'temporary' || timeout === undefined) return;
    const timer = setTimeout(() => onTimeout(), timeout);
    return () => clearTimeout(timer);
  }, [kind, timeout]);

  const message = <Text color={palette.neutral[900]}>{content}</Text>;
  return (
    <AnimatedWrapper>
      <View role="alert" aria-live="polite" style={styles.toast}>
        <View style={styles.cell}>
          {variant === 'success' && <CheckCircleFilled size={spacing.xl} color={palette.primary[500]} />}
          {variant === 'danger' && <InfoFilled size={spacing.xl} color={palette.danger[500]} />}
        </View>
        {onPress ? (
          <TouchableOpacity role="button" onPress={onPress} style={styles.message}>
            {message}
          </TouchableOpacity>
        ) : (
          <View style={styles.message}>{message}</View>
        )}
        <View style={styles.cell}>
          <TouchableIcon
            accessibilityLabel="Close"
            Icon={CloseOutlined}
            size={spacing.xl}
            color={palette.neutral[900]}
            onPress={onClose}
          />
        </View>
      </View>
    </AnimatedWrapper>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%', alignItems: 'center', zIndex: 5, padding: spacing.xs, pointerEvents: 'box-none' },
  toast: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: spacing.xs,
    backgroundColor: palette.neutral[100],
  },
  cell: { padding: spacing.xs },
  message: { flexShrink: 1, marginVertical: spacing.xs },
});
