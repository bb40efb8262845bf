/*
 * Chooses what fills the space below the recipients from the state of the `picker`. Loading comes
 * first, then a failure, then the recipients' chat, and the contact list is what remains. Search
 * text rules out both the failure and the chat, so somebody who types sees people to pick even
 * when a channel is already there.
 */
import { GenericErrorView, Loading } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { MessagesChannelContent } from '../channel/MessagesChannelContent';
import { ContactsList } from '../contacts/ContactsList';
import { OwnChannelProvider } from '../openChannel';
import type { RecipientPicker } from './useRecipientPicker';

type Props = { picker: RecipientPicker; allowInvitePhoneContacts: boolean };

/**
 * The address also serves as the name, since nothing else is known of the person.
 */
const inviteByEmail = (email: string) => navigate(ScreenName.InviteContact, { name: email, email });

/** What stands below the "To:" line: the recipients' chat, or the people to pick from. */
export function MessageChannelContent({ picker, allowInvitePhoneContacts }: Props) {
  const { selectedUsers, handleSendMessage } = picker;
  const { debouncedSearchValue: defaultSearchInput = '' } = picker.search;
  const hasSelectedUser = selectedUsers.length > 0;
  if (picker.isLoading) return <Loading />;
  if (picker.hasChannelFailed && !defaultSearchInput)
    return <GenericErrorView onPressRetry={picker.retryChannel} />;
  if (picker.channel && !defaultSearchInput)
    return (
      <OwnChannelProvider channel={picker.channel}>
        <MessagesChannelContent handleSendMessage={handleSendMessage} />
      </OwnChannelProvider>
    );

  // When invitations are not allowed this is `false`, and spreading `false` adds no props, so the
  // list gets neither handler.
  const invitations = allowInvitePhoneContacts && {
    onPressInvitePhoneContacts: () => navigate(ScreenName.PhoneContactsList, { defaultSearchInput }),
    onPressInviteEmail: inviteByEmail,
  };
  return (
    <ContactsList
      {...invitations}
      searchInput={defaultSearchInput || undefined}
      alreadySelectedUsers={selectedUsers}
      listOfProjectCollaboratorIds={picker.listOfProjectCollaboratorIds}
      displayMorePeopleSection={!hasSelectedUser}
      canDisplayEmailLink={!hasSelectedUser}
      onPressContact={picker.onSelectNewContact}
      onPressSearchNetwork={() => navigate(ScreenName.NetworkUsersList, { defaultSearchInput })}
    />
  );
}
