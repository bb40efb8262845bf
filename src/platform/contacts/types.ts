export type PhoneContact = {
  id: string;
  name?: string;
  emails?: { email?: string }[];
  image?: { uri: string };
};

/** The device's address book, for reading only. */
export type DeviceContacts = {
  requestPermission(): Promise<{ granted: boolean; canAskAgain: boolean }>;
  readAll(): Promise<PhoneContact[]>;
  /** The application's page in the system's settings, where a refused permission can be given. */
  openSettings(): Promise<void>;
};
