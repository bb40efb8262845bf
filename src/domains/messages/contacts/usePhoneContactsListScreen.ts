/*
 * Reads the device's contacts when the screen mounts, after asking for permission, and filters
 * them by name with the debounced search text. Each read replaces one state object that holds
 * either contacts or an access error, so a retry that succeeds also clears the earlier error.
 * Until the first read ends, neither is set. Choosing a contact opens the invitation screen with
 * its name, address and picture.
 */
import { useEffect, useState } from 'react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { deviceContacts } from '#/platform/contacts';
import type { PhoneContact } from '#/platform/contacts/types';
import { usePeopleSearch } from './usePeopleSearch';

type Invitee = { id: string; name: string; email: string; avatarUrl?: string };
type AccessError = 'not-granted-can-ask' | 'not-granted' | 'unknown';
type AddressBook = { contacts?: Invitee[]; accessError?: AccessError };

/**
 * Gives a list of one or none, so that flatMap drops unusable contacts while it maps. The first
 * non-empty address wins; a contact without a name or an address is left out.
 */
function toInvitees({ id, name, emails, image }: PhoneContact): Invitee[] {
  const email = emails?.find((entry) => entry.email)?.email;
  return name && email ? [{ id, name, email, avatarUrl: image?.uri }] : [];
}

/**
 * A failed request or read becomes 'unknown' instead of a rejection, which is why the callers
 * chain setAddressBook without a catch.
 */
async function readAddressBook(): Promise<AddressBook> {
  try {
    const { granted, canAskAgain } = await deviceContacts.requestPermission();
    if (!granted) return { accessError: canAskAgain ? 'not-granted-can-ask' : 'not-granted' };
    return { contacts: (await deviceContacts.readAll()).flatMap(toInvitees) };
  } catch (error) {
    log.error('Failed to load phone contacts', EventIds.PhoneContactsLoadFailed, error);
    return { accessError: 'unknown' };
  }
}

async function redirectToSettings() {
  try {
    await deviceContacts.openSettings();
  } catch (error) {
    showFailure();
    log.error('Failed to redirect to application settings', EventIds.ApplicationSettingsRedirectFail, error);
  }
}

const onSelectPhoneContact = ({ name, email, avatarUrl }: Invitee) =>
  navigate(ScreenName.InviteContact, { name, email, avatarUrl });

export function usePhoneContactsListScreen(defaultSearchInput: string | undefined) {
  const search = usePeopleSearch(defaultSearchInput);
  const [{ contacts, accessError }, setAddressBook] = useState<AddressBook>({});
  useEffect(() => void readAddressBook().then(setAddressBook), []);

  const { debouncedSearchValue = '' } = search;
  // Both sides are lowercased, so "ann" finds "Joanna". An empty search matches every name.
  const wanted = debouncedSearchValue.toLowerCase();
  return {
    search,
    /** Absent until they have been read. */
    contacts: contacts?.filter(({ name }) => name.toLowerCase().includes(wanted)),
    accessError,
    retry: () => readAddressBook().then(setAddressBook),
    redirectToSettings,
    onSelectPhoneContact,
  };
}
