/*
 * Wraps a key-value storage so that a rejected call becomes a log entry. A failed read gives null,
 * just like an absent key, and a failed write or removal simply resolves, so callers can't tell
 * that it failed. Single removals and resets of a whole table share one path.
 */
import { waitForPromises } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { AppStorageKeyNames, UserStorageKeyNames } from './keys';

type KeyValueStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

function isOutOfSpace(error: unknown) {
  // Anything can be thrown, even null, so the fields are read from an empty object in that case
  // and a missing message counts as empty text.
  const { name, message = '' } = (error ?? {}) as Partial<Error>;
  return (
    name === 'QuotaExceededError' ||
    /database or disk is full|SQLITE_FULL/.test(message) ||
    message.startsWith('Failed to write manifest file.Error Domain=NSCocoaErrorDomain Code=640')
  );
}

/** Small texts that outlive a restart. No call fails its caller: failures are logged here. */
export class LocalStorageImp {
  constructor(private readonly storage: KeyValueStorage) {}

  async getItem(key: string) {
    try {
      // The `await` matters: returning the bare promise would let its rejection pass by this
      // `catch`.
      return await this.storage.getItem(key);
    } catch (error) {
      log.error('Failed to load from async storage', EventIds.LocalStorageError, error);
      return null;
    }
  }

  async setItem(key: string, value: string) {
    try {
      await this.storage.setItem(key, value);
    } catch (error) {
      if (isOutOfSpace(error)) {
        log.warn('Not enough free space to store from async storage', EventIds.LocalStorageError, error);
      } else log.error('Failed to store from async storage', EventIds.LocalStorageError, error);
    }
  }

  removeItem(key: string) {
    return this.remove([key], 'Failed to remove item from async storage');
  }

  resetAppStorageValues() {
    return this.remove(Object.values(AppStorageKeyNames), 'Failed to remove all app storage values');
  }

  resetUserStorageValues() {
    return this.remove(Object.values(UserStorageKeyNames), 'Failed to remove all user storage values');
  }

  private async remove(keys: string[], failure: string) {
    try {
      // The async arrow turns a synchronous throw into a rejection, so one bad key can't stop the
      // others from being tried. Failures arrive together as one error and are logged once.
      await waitForPromises(keys.map(async (key) => this.storage.removeItem(key)));
    } catch (error) {
      log.error(failure, EventIds.LocalStorageError, error);
    }
  }
}
