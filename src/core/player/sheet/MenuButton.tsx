import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  ItemIcon,
  TouchableBackgroundColor,
  useBusyAction,
  type IconComponent,
  type TouchableBackgroundColorProps,
} from '#/designsystem';

type Props = Omit<TouchableBackgroundColorProps, 'onPress' | 'style'> & {
  onPress: () => unknown;
  Icon: IconComponent;
  iconColor?: string;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function MenuButton({ onPress, Icon, iconColor, isDisabled = false, style, ...pressable }: Props) {
  const [isInProgress, whileBusy] = useBusyAction();
  return (
    <TouchableBackgroundColor
      {...pressable}
      disabled={isDisabled}
      onPress={() => whileBusy(onPress)}
      style={[styles.cell, style]}
    >
      <ItemIcon isInProgress={isInProgress} Icon={Icon} iconColor={iconColor} />
    </TouchableBackgroundColor>
  );
}

export const EmptyMenuButton = () => <View style={styles.cell} />;

const styles = StyleSheet.create({
  cell: { minWidth: 62, minHeight: 62, alignItems: 'center', justifyContent: 'center', borderRadius: 30 },
});
