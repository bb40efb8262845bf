import { useState } from 'react';
import { keyboard } from '#/platform/keyboard';
import type { Contact } from '../contacts/Contact';

const MaxRecipients = 8;

export const hasSelectedUserNotInConnectedState = ([first]: readonly Contact[]) =>
  !!first && first.connectionStatus !== 'Connected';

/** A connection request goes to one person. */
const limitOf = (users: readonly Contact[]) =>
  hasSelectedUserNotInConnectedState(users) ? 1 : MaxRecipients;

/** Everybody invited to a project gets an invitation of their own, so there the limit only ends the typing. */
export function useSelectedUsers({ isInvitingToProject }: { isInvitingToProject: boolean }) {
  const [selectedUsers, setSelectedUsers] = useState<readonly Contact[]>([]);

  function onSelectNewContact(contact: Contact) {
    keyboard.dismiss();
    setSelectedUsers((users) => {
      const isFull = !isInvitingToProject && users.length >= limitOf(users);
      return isFull || users.some(({ userId }) => userId === contact.userId) ? users : [...users, contact];
    });
  }

  return {
    selectedUsers,
    maxCountSelectedUser: limitOf(selectedUsers),
    onSelectNewContact,
    handleRemoveSelectedUser: (contact: Contact) =>
      setSelectedUsers((users) => users.filter(({ userId }) => userId !== contact.userId)),
  };
}
