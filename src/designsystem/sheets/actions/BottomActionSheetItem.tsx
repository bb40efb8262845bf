import { StyleSheet, View } from 'react-native';
import { Button, TouchableBackgroundColor } from '../../buttons';
import { Badge } from '../../chips';
import type { IconComponent } from '../../icons';
import { LoadingIndicator } from '../../loading';
import { Text, useOneLine } from '../../text';
import { palette, spacing } from '../../tokens';
import { BottomSheetPadding } from '../sheetLayout';
import {
  isCTATypeGuard,
  isDividerTypeGuard,
  isHeaderTypeGuard,
  type ActionItem,
  type CTAActionItem,
  type PlainActionItem,
} from './actionItems';
import { MenuDivider } from './MenuHeader';
import { useActionPress } from './useActionPress';

export function BottomActionSheetItem(item: ActionItem) {
  if (isDividerTypeGuard(item)) return <MenuDivider />;
  if (isHeaderTypeGuard(item)) return null;
  return isCTATypeGuard(item) ? <CallToAction {...item} /> : <PlainRow {...item} />;
}

type ItemIconProps = { isInProgress?: boolean; Icon: IconComponent; iconColor?: string; iconSize?: number };

export function ItemIcon({
  isInProgress,
  Icon,
  iconColor = palette.neutral[50],
  iconSize = spacing.xl,
}: ItemIconProps) {
  return isInProgress ? <LoadingIndicator size={iconSize} /> : <Icon size={iconSize} color={iconColor} />;
}

function CallToAction({ text, Icon, onPress, isDisabled }: CTAActionItem) {
  const { isInProgress, handleOnPress } = useActionPress(onPress);
  return (
    <Button
      isRounded
      title={text}
      accessibilityLabel={text}
      icon={Icon && { Element: Icon, position: 'left', size: 28 }}
      isDisabled={isInProgress || isDisabled}
      onPress={handleOnPress}
      style={styles.callToAction}
    />
  );
}

function PlainRow({ text, Icon, onPress, subtext, badgeText, iconSize, isDisabled, style }: PlainActionItem) {
  const { isInProgress, look, handleOnPress } = useActionPress(onPress);
  const numberOfLines = useOneLine();
  const color = isDisabled ? palette.neutral[500] : undefined;
  return (
    <TouchableBackgroundColor
      pressedColor={onPress ? palette.neutral[700] : 'transparent'}
      aria-busy={isInProgress}
      disabled={isDisabled || isInProgress}
      onPress={handleOnPress}
      style={[styles.row, !subtext && styles.oneLine, style]}
    >
      <View aria-hidden style={styles.iconCell}>
        <ItemIcon
          isInProgress={isInProgress}
          Icon={look?.Icon ?? Icon}
          iconSize={iconSize}
          iconColor={color}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <Text numberOfLines={numberOfLines} color={color} style={styles.label}>
            {look?.text ?? text}
          </Text>
          {badgeText ? <Badge variant="secondary" isRounded={false} text={badgeText} /> : null}
        </View>
        {subtext ? (
          <Text contrast="low" color={color}>
            {subtext}
          </Text>
        ) : null}
      </View>
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  callToAction: { marginHorizontal: BottomSheetPadding, marginVertical: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: BottomSheetPadding },
  oneLine: { paddingVertical: spacing.sm },
  iconCell: { margin: spacing.xs },
  texts: { flex: 1, margin: spacing.xs },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  label: { flexShrink: 1 },
});
