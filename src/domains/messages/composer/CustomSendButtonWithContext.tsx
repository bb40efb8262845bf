import { StyleSheet, View } from 'react-native';
import {
  CheckIcon,
  CloseFilled,
  LoadingIndicator,
  palette,
  PaperPlaneOutlined,
  spacing,
} from '#/designsystem';
import { RoundButton } from './RoundButton';

type Props = {
  onSendMessage: () => unknown;
  disabled?: boolean;
  /** Changes only the look. */
  isLoading?: boolean;
  isEditing?: boolean;
  clearEditingState?: () => void;
};

function getBackgroundColor(disabled: boolean, pressed: boolean) {
  if (disabled) return palette.neutral[800];
  return palette.primary[pressed ? 700 : 500];
}

export function CustomSendButtonWithContext({
  onSendMessage,
  disabled = false,
  isLoading = false,
  isEditing,
  clearEditingState,
}: Props) {
  const Icon = isEditing ? CheckIcon : PaperPlaneOutlined;
  const background = (pressed: boolean) =>
    isLoading ? palette.primary[500] : getBackgroundColor(disabled, pressed);
  return (
    <View style={styles.row}>
      {isEditing && (
        <RoundButton
          accessibilityLabel="Cancel editing"
          defaultColor={palette.danger[500]}
          pressedColor={palette.danger[700]}
          onPress={clearEditingState}
        >
          <CloseFilled size={22} />
        </RoundButton>
      )}
      <RoundButton
        accessibilityLabel={isEditing ? 'Save message' : 'Send'}
        aria-busy={isLoading}
        disabled={disabled}
        defaultColor={background(false)}
        pressedColor={background(true)}
        onPress={() => onSendMessage()}
      >
        {isLoading ? (
          <LoadingIndicator size={18} strokeColor={palette.neutral[900]} />
        ) : (
          <Icon size={20} color={palette.neutral[disabled ? 500 : 900]} />
        )}
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.sm } });
