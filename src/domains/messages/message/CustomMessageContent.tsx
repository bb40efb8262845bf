/*
 * Draws a message's text and attachments inside one pressable area. A long press, a secondary
 * click and the accessibility action all open the same menu. The text and the attachments get that
 * callback too, so a hold that they take themselves can still lead there. Mentions and attachment
 * actions go up through the handlers.
 */
import { Pressable, StyleSheet } from 'react-native';
import { onSecondaryClick } from '#/platform/secondaryClick';
import { CustomMessageText } from '../annotations/CustomMessageText';
import { CustomAttachment } from '../attachments/CustomAttachment';
import type { ChatMessage } from '../client/types';
import type { MessageHandlers } from './handlers';

type Props = { message: ChatMessage; isRightAlignment: boolean; handlers: MessageHandlers };

/**
 * The handler opens the menu without looking at the action's name, which works as long as this
 * list has a single entry.
 */
const MenuAction = [{ name: 'longpress', label: 'Message actions' }];

export function CustomMessageContent({ message, isRightAlignment, handlers }: Props) {
  // Binds the message here, because the places that call it pass on press events or nothing, not
  // the message.
  const openMenu = () => handlers.openMenu(message);
  return (
    <Pressable
      testID="message-content"
      onLongPress={openMenu}
      delayLongPress={350}
      accessibilityActions={MenuAction}
      onAccessibilityAction={openMenu}
      {...onSecondaryClick(openMenu)}
      style={styles.content}
    >
      <CustomMessageText
        message={message}
        isRightAlignment={isRightAlignment}
        onLongPress={openMenu}
        onPressMention={handlers.onPressMention}
      />
      {message.attachments.map((attachment, position) => (
        <CustomAttachment
          key={position}
          attachment={attachment}
          isRightAlignment={isRightAlignment}
          onLongPress={openMenu}
          handleAction={(name, value) => handlers.sendAction(message, name, value)}
        />
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A message with nothing to show can still be reached, to be reported or deleted.
  content: { flexShrink: 1, minWidth: 36, minHeight: 36, cursor: 'auto' },
});
