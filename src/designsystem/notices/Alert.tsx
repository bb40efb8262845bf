import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { InfoOutlined, type IconComponent } from '../icons';
import { fontSizes, getTransparentColor, palette, spacing } from '../tokens';

const { primary, success, warning, danger } = palette;

const Tints = {
  default: { color: primary[300], backgroundColor: getTransparentColor(success[500], 0.03) },
  success: { color: success[400], backgroundColor: getTransparentColor(success[500], 0.03) },
  warning: { color: warning[300], backgroundColor: getTransparentColor(warning[300], 0.03) },
  danger: { color: danger[400], backgroundColor: getTransparentColor(danger[500], 0.07) },
};

type Props = { palette: keyof typeof Tints; title?: string; content?: ReactNode; Icon?: IconComponent };

export function Alert({ palette: tint, title, content, Icon = InfoOutlined }: Props) {
  const { color, backgroundColor } = Tints[tint];
  return (
    <View style={[styles.banner, { backgroundColor }]}>
      <Icon size={24} color={color} />
      <View style={styles.column}>
        {!!title && <Text style={[styles.text, styles.title]}>{title}</Text>}
        {!!content && (typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: spacing.sm, padding: spacing.md, borderRadius: 8 },
  column: { flex: 1 },
  text: { fontSize: fontSizes.md, lineHeight: 24, fontWeight: '300', color: palette.neutral[50] },
  title: { fontWeight: 'bold' },
});
