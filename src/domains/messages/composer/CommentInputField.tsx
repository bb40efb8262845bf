import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BarGround, palette, spacing, useKeyboardAvoidingView } from '#/designsystem';
import { MessagesTheme } from '../MessagesTheme';
import { CustomFileUploadPreview } from '../uploads/CustomFileUploadPreview';
import { CustomSendButtonWithContext } from './CustomSendButtonWithContext';
import { GrowingTextInput } from './GrowingTextInput';

type Props = {
  commentPlaceholder: string;
  commentValue: string;
  onChangeText: (text: string) => void;
  onPressSendMessage: () => unknown;
  isSendButtonDisabled: boolean;
  isEditable?: boolean;
  shouldAutoFocus?: boolean;
  isLoading?: boolean;
};

/** The words that go with a shared track or an invitation, above the picked tracks and the send button. */
export function CommentInputField(props: Props) {
  const { animatedPaddingBottom } = useKeyboardAvoidingView(false);

  return (
    <Animated.View style={[MessagesTheme.inputBar, animatedPaddingBottom]}>
      <BarGround />
      <View style={styles.bar}>
        <GrowingTextInput
          placeholder={props.commentPlaceholder}
          placeholderTextColor={palette.neutral[500]}
          value={props.commentValue}
          onChangeText={props.onChangeText}
          readOnly={props.isEditable === false}
          autoFocus={props.shouldAutoFocus}
          returnKeyType="send"
        />
        <View style={styles.controls}>
          <View style={styles.files}>
            <CustomFileUploadPreview />
          </View>
          <CustomSendButtonWithContext
            onSendMessage={props.onPressSendMessage}
            disabled={props.isSendButtonDisabled}
            isLoading={props.isLoading}
          />
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
  controls: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm },
  files: { flex: 1 },
});
