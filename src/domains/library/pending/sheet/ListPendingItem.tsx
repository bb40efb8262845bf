import { StyleSheet, View } from 'react-native';
import { IconPressContainer, IconRowContainer, ListItemContainer, ListItemTitle } from '#/core/rows';
import { CloseOutlined, LoadingIndicator, palette, spacing, Text } from '#/designsystem';
import { PendingItemIcon, type PendingItemStatus } from './PendingItemIcon';

type Props = {
  leftIcon: PendingItemStatus & { progress?: number };
  rightIcon: { onPress: () => unknown; isDisabled: boolean; isInProgress: boolean };
  title: string;
  subTitle: string;
  onRowPress: () => unknown;
};

export function ListPendingItem({ leftIcon, rightIcon, title, subTitle, onRowPress }: Props) {
  const { progress, ...status } = leftIcon;
  // The two buttons lie side by side: one inside the other could not be reached with a screen reader.
  return (
    <View testID="pending-row" style={styles.row}>
      <View style={styles.item}>
        <ListItemContainer onPress={onRowPress}>
          <IconRowContainer>
            {Number.isFinite(progress) ? (
              <LoadingIndicator size={30} progress={progress} />
            ) : (
              <PendingItemIcon {...status} />
            )}
          </IconRowContainer>
          <ListItemTitle title={title}>
            <Text
              size="sm"
              contrast="low"
              color={status.isError ? palette.danger[300] : undefined}
              numberOfLines={1}
              style={styles.status}
            >
              {subTitle}
            </Text>
          </ListItemTitle>
        </ListItemContainer>
      </View>
      <IconRowContainer>
        <IconPressContainer
          accessibilityLabel={`Dismiss ${title}`}
          defaultColor="transparent"
          disabled={rightIcon.isDisabled}
          onPress={rightIcon.onPress}
        >
          {rightIcon.isInProgress ? <LoadingIndicator size={20} /> : <CloseOutlined size={24} />}
        </IconPressContainer>
      </IconRowContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  item: { flex: 1 },
  status: { marginRight: spacing.xs, fontVariant: ['tabular-nums'] },
});
