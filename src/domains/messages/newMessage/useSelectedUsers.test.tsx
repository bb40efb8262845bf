/*
 * Checks who remains picked after a series of taps, where each letter of `taps` stands for one
 * contact.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Contact } from '../contacts/Contact';
import { useSelectedUsers } from './useSelectedUsers';

/** A capital is a stranger. */
const contact = (userId: string): Contact => ({
  userId,
  name: userId,
  avatarUrl: null,
  occupation: null,
  connectionStatus: /[A-Z]/.test(userId) ? 'Unconnected' : 'Connected',
});

// In "aXb" the connected "a" comes first, so the limit is 8 and the stranger fits in; in "Xab" the
// limit is 1 from the first tap.
test.each([
  ['the same member counts once', 'aba', false, 'ab'],
  ['a stranger, who gets a request, stays alone', 'Xab', false, 'X'],
  ['only the first decides', 'aXb', false, 'aXb'],
  ['eight at most', 'abcdefghi', false, 'abcdefgh'],
  ['a project takes more than a stranger', 'Xab', true, 'Xab'],
])('%s', (_, taps, isInvitingToProject, picked) => {
  const { result } = renderHook(() => useSelectedUsers({ isInvitingToProject }));
  // All taps use the callback of the first render, which works because each update builds on the
  // previous list.
  act(() => taps.split('').map(contact).forEach(result.current.onSelectNewContact));
  expect(result.current.selectedUsers.map(({ userId }) => userId).join('')).toBe(picked);
});
