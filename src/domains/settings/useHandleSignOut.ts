import { useRef } from 'react';
import { librarySortAndFiltersStore } from '#/domains/library';
import { LocalStorage } from '#/foundation/storage';
import { useAuth } from '#/identity';

/** Takes the user's own values off the device, then signs out at the identity provider. */
export function useHandleSignOut() {
  const { signOut } = useAuth();
  const isSigningOut = useRef(false);

  async function handleSignOut() {
    if (isSigningOut.current) return;
    isSigningOut.current = true;
    await LocalStorage.resetUserStorageValues();
    librarySortAndFiltersStore.reset();
    await signOut({ silentMode: false });
    isSigningOut.current = false;
  }
  return { handleSignOut };
}
