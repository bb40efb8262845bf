import { useEffect, useState } from 'react';
import type { ChatUser } from '../client/types';
import { useChannelState, useChatState } from '../connection';
import { useComposer } from './ComposerProvider';
import { addMention, changeDraft, getDraft, useDraft } from './drafts';
import { cursorAfterChange, findMentionQuery, insertMention, suggestUsers } from './mentions';

/** The field's text, the people offered after an "@", and the word to the others that the member is typing. */
export function useTyping() {
  const { channel, parentId, draftKey } = useComposer();
  const text = useDraft(draftKey, (draft) => draft.text);
  const members = useChannelState(channel, (state) => state.members);
  const ownId = useChatState(({ user }) => user?.id);
  // It holds only for the text it was noted with: sending or editing puts another text into the field.
  const [last, setLast] = useState({ text: '', cursor: 0, isTyped: false });
  useEffect(() => () => channel.stopTyping(), [channel]);

  const isCurrent = last.text === text;
  const query = isCurrent && last.isTyped ? findMentionQuery(text, last.cursor) : undefined;
  const others = Object.values(members).flatMap(({ user }) => (user && user.id !== ownId ? [user] : []));

  function onChangeText(typed: string) {
    const before = getDraft(draftKey);
    changeDraft(draftKey, { text: typed });
    setLast({ text: typed, cursor: cursorAfterChange(before.text, typed), isTyped: true });
    if (typed && !before.editing) channel.keystroke(parentId);
    else channel.stopTyping();
  }

  function mention(user: ChatUser) {
    if (!query) return;
    const inserted = insertMention(text, query, user);
    addMention(draftKey, inserted.text, user);
    setLast({ ...inserted, isTyped: false });
  }

  const isAfterMention = isCurrent && !last.isTyped && last.cursor > 0;
  return {
    suggestions: query ? suggestUsers(others, query.search) : [],
    mention,
    field: {
      value: text,
      onChangeText,
      selection: isAfterMention ? { start: last.cursor, end: last.cursor } : undefined,
      onSelectionChange: isAfterMention ? () => setLast({ ...last, cursor: 0 }) : undefined,
    },
  };
}
