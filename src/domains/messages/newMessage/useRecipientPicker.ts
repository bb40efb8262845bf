/*
 * Joins the search, the picked recipients, their channel and the connection request into the one
 * object that the new message views draw from. A pick or removal changes the recipients, and the
 * new list makes the channel hook look for another chat. When people are invited to a project, no
 * channel is loaded.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { appEvents } from '#/foundation/events';
import type { Contact } from '../contacts/Contact';
import { usePeopleSearch } from '../contacts/usePeopleSearch';
import { MessagesInternalEvent } from '../constants';
import { OwnChannelContext, useChatStore, useRemoveImportedAssetsOnBackButtonPress } from '../openChannel';
import { useResetOrLoadConnectedChannel } from './useResetOrLoadConnectedChannel';
import { useSelectedUsers } from './useSelectedUsers';
import { useSendConnectionRequest } from './useSendConnectionRequest';

/** Somebody who is invited to a project is invited from its channel. */
function useInvitedToProjectUserIds() {
  // Outside an own channel there are no members, and the list stays undefined.
  const members = use(OwnChannelContext)?.otherMembers;
  return { listOfProjectCollaboratorIds: members?.map(({ user_id }) => ({ userId: user_id })) };
}

export function useRecipientPicker({ isInvitingToProject }: { isInvitingToProject: boolean }) {
  const search = usePeopleSearch();
  const recipients = useSelectedUsers({ isInvitingToProject });
  const { selectedUsers, maxCountSelectedUser } = recipients;
  // Must stay above the channel hook: this listener reads the open channel's id from `chatStore`,
  // which that hook resets on the same `beforeRemove` event.
  useRemoveImportedAssetsOnBackButtonPress();
  const { isLoadingChannel, ...recipientsChannel } = useResetOrLoadConnectedChannel(
    selectedUsers,
    isInvitingToProject,
  );
  const isRequestingConnection = useChatStore((state) => state.isRequestingConnection);
  // Only the first recipient is passed on, since a request goes to one person.
  const handleSendMessage = useSendConnectionRequest(selectedUsers[0]?.userId, recipientsChannel.channel);

  // The search is cleared even if the contact is then turned down as a duplicate or beyond the
  // limit.
  function onSelectNewContact(contact: Contact) {
    search.clearSearchValue();
    recipients.onSelectNewContact(contact);
  }

  function onRemoveSelectedUser(contact: Contact) {
    // The request that is on its way goes to the one whose name stands there.
    if (isRequestingConnection) return;
    search.clearSearchValue();
    recipients.handleRemoveSelectedUser(contact);
  }

  // The subscription below is made once, on mount. The effect event lets it still call the
  // functions of the latest render.
  const onNetworkUser = useEffectEvent(({ user }: { user: Contact }) => onSelectNewContact(user));
  useEffect(
    () => appEvents.on(MessagesInternalEvent.NetworkUsersListUserSelected, (event) => onNetworkUser(event)),
    [],
  );

  return {
    ...useInvitedToProjectUserIds(),
    search,
    selectedUsers,
    maxCountSelectedUser,
    ...recipientsChannel,
    // Who types already looks for the next recipient.
    isLoading: (isLoadingChannel && !search.debouncedSearchValue) || isRequestingConnection,
    handleSendMessage,
    onSelectNewContact,
    onRemoveSelectedUser,
  };
}

export type RecipientPicker = ReturnType<typeof useRecipientPicker>;
