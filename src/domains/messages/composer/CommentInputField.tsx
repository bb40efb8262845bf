import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BarGround, palette, spacing, useIsRoomScarce, useKeyboardAvoidingView } from '#/designsystem';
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
  const { bottom } = useSafeAreaInsets();
  const [typing, setTyping] = useState<'now' | 'before'>();
  const isRoomScarce = useIsRoomScarce();
  // A press on the send button takes the focus, and would miss a button that moved away with it.
  if (typing === 'before' && !isRoomScarce) setTyping(undefined);

  return (
    <Animated.View
      style={[
        MessagesTheme.inputBar,
        animatedPaddingBottom,
        isRoomScarce && (typing ? [styles.overRecipients, { bottom }] : styles.behindSearch),
      ]}
    >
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
          onFocus={() => setTyping('now')}
          onBlur={() => setTyping('before')}
        />
        <View style={styles.controls}>
          <View style={styles.files}>{!isRoomScarce && <CustomFileUploadPreview />}</View>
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
  overRecipients: { position: 'absolute', left: 0, right: 0, maxHeight: '100%' },
  behindSearch: { display: 'none' },
  bar: { flexShrink: 1, paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
  controls: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm },
  files: { flex: 1 },
});
