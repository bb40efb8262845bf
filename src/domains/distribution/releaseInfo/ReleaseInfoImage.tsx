import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import { formatDate } from '#/foundation/text';
import { CdTimerOutlined } from '../icons';
import { ReleaseImage } from '../visuals/ReleaseImage';

type Props = PropsWithChildren<{ imageUrl?: string | null; imageSize: { width: number; height: number } }>;

export function ReleaseInfoImage({ imageUrl, imageSize, children }: Props) {
  return (
    <View>
      <ReleaseImage uri={imageUrl} contentFit="cover" style={{ ...imageSize, borderRadius: 0 }} />
      <LinearGradient colors={['rgba(12, 27, 43, 0.32)', palette.neutral[1000]]} style={styles.fade}>
        {children}
      </LinearGradient>
    </View>
  );
}

const getFormattedDate = (date: string) => formatDate(date, 'MMMM DD, YYYY');

export function ScheduleInfo({
  isReleaseDateInTheFuture,
  releaseTargetDate,
}: {
  isReleaseDateInTheFuture?: boolean;
  releaseTargetDate?: string | null;
}) {
  if (!isReleaseDateInTheFuture || !releaseTargetDate) return null;
  return (
    <View style={styles.note}>
      <CdTimerOutlined size={24} color={palette.neutral[50]} />
      <Text style={styles.sentence}>
        Your release is <Text style={styles.bold}>scheduled</Text> to go live on{' '}
        {getFormattedDate(releaseTargetDate)}.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', inset: 0, justifyContent: 'flex-end', backgroundColor: 'rgba(12,27,43,0.5)' },
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.md },
  sentence: { flex: 1 },
  bold: { fontWeight: 'bold' },
});
