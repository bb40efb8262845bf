/*
 * Reads the phone's address book and shapes each entry into the application's own form, with
 * undefined in place of a missing name or image.
 */
import { Contact, ContactField, ContactsSortOrder, requestPermissionsAsync } from 'expo-contacts';
import { Linking } from 'react-native';
import type { DeviceContacts } from './types';

/**
 * Only these details are fetched, so another field used in `readAll` must be added here first.
 */
const Fields = [ContactField.FULL_NAME, ContactField.EMAILS, ContactField.THUMBNAIL] as const;

export const deviceContacts: DeviceContacts = {
  requestPermission: requestPermissionsAsync,

  async readAll() {
    const contacts = await Contact.getAllDetails(Fields, { sortOrder: ContactsSortOrder.GivenName });
    return contacts.map(({ id, fullName, emails, thumbnail }) => ({
      id,
      name: fullName ?? undefined,
      emails: emails?.map(({ address }) => ({ email: address })),
      image: thumbnail ? { uri: thumbnail } : undefined,
    }));
  },

  openSettings: () => Linking.openSettings(),
};
