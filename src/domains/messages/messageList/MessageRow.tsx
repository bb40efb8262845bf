/*
 * Draws one row of the message list: a spinner if it follows a hole, a date heading if it starts a
 * day, then the message. The grouping flags arrive ready-made from toRows, so nothing here looks
 * at neighbouring messages.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, spacing, Text } from '#/designsystem';
import { formatDate, formatLatestMessageDate } from '#/foundation/text';
import type { MessageHandlers } from '../message/handlers';
import { Message } from '../message/Message';
import { MessagesTheme } from '../MessagesTheme';
import type { Row } from './toRows';

/**
 * The formatted texts are compared, not the timestamps, so two moments of the same day match.
 */
const nameOfDay = (date: string) =>
  formatDate(date) === formatDate(new Date()) ? 'Today' : formatLatestMessageDate(date);

type Props = Row & {
  /** The messages before this one are still being loaded. */
  followsHole: boolean;
  /**
   * Has to keep its identity between renders, since memo compares props shallowly.
   */
  handlers: MessageHandlers;
};

/**
 * In toRows a row that starts a day also starts a group, so the group padding is left out where
 * the date heading already parts the messages.
 */
function PlainRow({ message, startsDay, startsGroup, endsGroup, followsHole, handlers }: Props) {
  return (
    <View testID="message-row" style={startsGroup && !startsDay && styles.groupStart}>
      {followsHole && <LoadingIndicator size={24} style={styles.hole} />}
      {startsDay && (
        <Text role="heading" size="sm" contrast="low" style={MessagesTheme.dateSeparator}>
          {nameOfDay(message.created_at)}
        </Text>
      )}
      <Message message={message} endsGroup={endsGroup} handlers={handlers} />
    </View>
  );
}

/** The list asks for every row again whenever a message arrives. */
export const MessageRow = memo(PlainRow);

const styles = StyleSheet.create({
  hole: { alignSelf: 'center', marginVertical: spacing.md },
  groupStart: { paddingTop: spacing.xs },
});
