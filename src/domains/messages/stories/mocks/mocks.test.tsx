/*
 * Checks the mocks themselves, since stories rely on their rules: how members are keyed, that a
 * state throws when changed, and how messages are formatted and completed.
 */
import {
  aChatChannel,
  aChatChannelStateWithMembers,
  aChatMember,
  aChatMessage,
  aFormatMessageResponse,
  aLocalMessageBase,
} from '.';

test('a state keeps the later of two members with one id, and shows its messages', () => {
  const messages = [aChatMessage()];
  // Both members have the default user_id, so they compete for one key.
  const state = aChatChannelStateWithMembers([aChatMember(), aChatMember({ role: 'owner' })], messages);
  expect(Object.values(state.members)).toEqual([expect.objectContaining({ role: 'owner' })]);
  expect(state.timeline).toMatchObject({ isLoaded: true, messages });
});

test('a state refuses to be changed', () => {
  // The operation was made without a name, hence the general error text.
  expect(aChatChannel().state.addMessage).toThrow('Function not implemented.');
});

test('formatting makes dates of texts, and takes what is empty for missing', () => {
  // Taken before formatting: an empty created_at falls back to the clock, so the result can't be
  // earlier than this.
  const before = Date.now();
  const pinned_at = '2022-10-31T13:59:00.0Z';
  const message = aFormatMessageResponse({ status: '', created_at: '', deleted_at: null, pinned_at });
  expect(message).toMatchObject({ status: 'received', deleted_at: null, pinned_at: new Date(pinned_at) });
  expect(Number(message.created_at)).toBeGreaterThanOrEqual(before);
});

test('a local message becomes one that the list can draw', () => {
  expect(aChatMessage(aLocalMessageBase({ text: 'Hi' }))).toMatchObject({
    text: 'Hi',
    created_at: '2023-03-17T18:10:33.672Z',
    attachments: [],
  });
});
