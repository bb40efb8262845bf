/*
 * Pins down the sentence for the kinds of bot message that getBotMessage tells apart, and the
 * fallbacks for missing fields. The table varies the kind and the role while the actor, the first
 * member and the channel stay the same.
 */
import { getBotMessage } from './getBotMessage';

/**
 * Written in lower case on purpose of the expectation "Ann Van Berg": the cases also cover the
 * capitals that the full name receives.
 */
const mentioned_users = [{ id: 'ann', name: 'ann', lastname: 'van Berg' }];

// "constructor" is a name that plain objects inherit, so a lookup in an object literal would find
// something. The row makes sure that such a role yields no sentence.
test.each([
  ['ProjectCreated', undefined, 'Channel Demo Band was created by Ann Van Berg'],
  ['ProjectArchived', undefined, 'Channel Demo Band was archived by Ann Van Berg'],
  ['UserLeftProject', undefined, 'Ann Van Berg left this channel'],
  ['UserJoinedProject', 'Owner', 'Ann Van Berg joined this channel as an owner'],
  ['UserRoleUpdated', 'Viewer', 'Ann Van Berg became a viewer on this channel'],
  ['UserRoleUpdated', 'constructor', undefined],
  ['ProjectRated', undefined, 'Five stars'],
  ['ChannelCreated', undefined, 'This is the beginning of your conversation with Ben'],
  ['SomethingNew', undefined, 'Own text'],
])('%s with the role %s reads "%s"', (tavroMessageType, tavroUserRole, expected) => {
  // text and workNote differ, so the result shows which of the two was read.
  const message = {
    tavroMessageType,
    tavroUserRole,
    mentioned_users,
    text: 'Own text',
    workNote: 'Five stars',
  };
  expect(getBotMessage(message, 'Ben', 'Demo Band')).toBe(expected);
});

test('what is missing never shows as "undefined"', () => {
  expect(getBotMessage({ tavroMessageType: 'ProjectCreated', mentioned_users })).toBe(
    'Channel was created by Ann Van Berg',
  );
  expect(getBotMessage({ tavroMessageType: 'UserLeftProject', mentioned_users: [] })).toBeUndefined();
  // An empty first member name counts as missing, and the message's own text is used.
  expect(getBotMessage({ tavroMessageType: 'ChannelCreated', text: 'Own text' }, '')).toBe('Own text');
});
