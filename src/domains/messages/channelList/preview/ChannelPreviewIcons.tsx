import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { BellOutlinedOff, palette, spacing } from '#/designsystem';
import { HideOutlined } from './eyes';

type Props = { isHidden: boolean; isMuted: boolean; isUnread: boolean };

const look = { size: 16, color: palette.neutral[400] };

export function ChannelPreviewIcons({ isHidden, isMuted, isUnread }: Props) {
  return (
    <View style={styles.row}>
      {isHidden && (
        <Mark name="Hidden">
          <HideOutlined {...look} />
        </Mark>
      )}
      {isMuted && (
        <Mark name="Muted">
          <BellOutlinedOff {...look} />
        </Mark>
      )}
      {isUnread && (
        <Mark name="Unread">
          <View style={styles.dot} />
        </Mark>
      )}
    </View>
  );
}

function Mark({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View role="img" aria-label={name} style={styles.mark}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  mark: { minWidth: 12, height: 16, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.secondary[300] },
});
