import { StyleSheet, View, type TextInputProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { BarGround, fadeIn, spacing, useIsRoomScarce, useKeyboardAvoidingView } from '#/designsystem';
import type { ChatUser } from '../client/types';
import { useOwnChannel } from '../openChannel';
import { MessagesTheme } from '../MessagesTheme';
import { CustomFileUploadPreview } from '../uploads/CustomFileUploadPreview';
import { ComposerControls } from './ComposerControls';
import { useComposer } from './ComposerProvider';
import { CustomAttachButton } from './CustomAttachButton';
import { CustomAutoCompleteSuggestionList } from './CustomAutoCompleteSuggestionList';
import { GradientWrapper } from './GradientWrapper';
import { GrowingTextInput } from './GrowingTextInput';
import { useExpandedMessageInput } from './useExpandedMessageInput';
import { useInputPlaceholder } from './useInputPlaceholder';
import { useTyping } from './useTyping';
import { useWaitingItems } from './useWaitingItems';

const LeadingGap = () => <View style={{ width: spacing.md }} />;
const TrailingGap = () => <View style={{ width: spacing.sm }} />;

function WaitingItems({ channelId, areSeveral }: { channelId: string; areSeveral: boolean }) {
  const gaps = areSeveral ? { Header: LeadingGap, Footer: TrailingGap } : {};
  return (
    <GradientWrapper hasSeveralItems={areSeveral}>
      <CustomFileUploadPreview channelId={channelId} {...gaps} />
    </GradientWrapper>
  );
}

type Props = { additionalTextInputProps?: TextInputProps };

/** One row until it is touched or holds something; then the field, what waits to be sent, and the controls. */
export function CustomMessageInput({ additionalTextInputProps }: Props) {
  const { channel } = useComposer();
  // Nothing is docked below it, whatever the library left in the store: the mini player lies above.
  const { animatedPaddingBottom } = useKeyboardAvoidingView(false);
  const {
    shouldShowExpandedMessageInput: isExpanded,
    isUserEditingMessage,
    textInputRef,
    onFocus,
  } = useExpandedMessageInput();
  const { placeholder: usualPlaceholder, placeholderTextColor } = useInputPlaceholder();
  const placeholder = additionalTextInputProps?.placeholder || usualPlaceholder;
  const { field, suggestions, mention } = useTyping();

  const isRoomScarce = useIsRoomScarce();
  const { takesItems, amountOfItems } = useWaitingItems();
  const { canUploadFiles } = useOwnChannel().permissions;
  const attachButton = takesItems && canUploadFiles && !isUserEditingMessage && (
    <CustomAttachButton channelId={channel.id} />
  );

  function mentionAndGoOn(user: ChatUser) {
    mention(user);
    textInputRef.current?.focus();
  }

  return (
    <Animated.View testID="composer" style={[styles.composer, fadeIn(300), animatedPaddingBottom]}>
      <BarGround />
      <CustomAutoCompleteSuggestionList data={suggestions} onSelect={mentionAndGoOn} />
      <View style={styles.bar}>
        <View style={styles.row}>
          {!isExpanded && attachButton}
          <View style={styles.fieldPlace}>
            <GrowingTextInput
              ref={textInputRef}
              isCompact={!isExpanded}
              {...additionalTextInputProps}
              {...field}
              placeholder={placeholder}
              placeholderTextColor={placeholderTextColor}
              onFocus={onFocus}
            />
          </View>
        </View>
        {amountOfItems > 0 && !isUserEditingMessage && !isRoomScarce && (
          <WaitingItems channelId={channel.id} areSeveral={amountOfItems > 1} />
        )}
        {isExpanded && !(isRoomScarce && suggestions.length > 0) && (
          <ComposerControls attachButton={attachButton} isEditing={isUserEditingMessage} />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  composer: { ...MessagesTheme.inputBar, flexShrink: 1 },
  bar: { flexShrink: 1, paddingHorizontal: 15, paddingVertical: spacing.xs },
  row: { flexShrink: 1, flexDirection: 'row', gap: spacing.xs },
  fieldPlace: { flex: 1 },
});
