import { useRef } from 'react';
import { addNotification } from '#/designsystem';
import { librarySortAndFiltersStore } from '#/domains/library';
import { useChatClient } from '#/domains/messages';
import { runEach } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { LocalStorage } from '#/foundation/storage';
import { useAuth } from '#/identity';

type SignOutOptions = { shouldShowNotification?: boolean; silentSignout?: boolean };

const DeletionRequested =
  'Your request to delete your account was successful and you will be notified by email within 7 days once the deletion is complete.';

/** Neither a failure nor a step that hangs keeps the member signed in. The first failure is passed on at the end. */
async function cleanUpThen(steps: (() => unknown)[], signOut: () => Promise<void>) {
  const failures = await runEach(steps);
  failures.forEach((error) =>
    log.error('Failed to clean up before signing out', EventIds.AuthSignOutFailed, error),
  );
  await signOut();
  if (failures.length > 0) throw failures[0];
}

/** For a caller with nothing left to do about a failed sign-out: it is logged, and the member is out all the same. */
export const ignoreSignOutFailure = () => undefined;

/** Takes the member's own values off the device, then signs out at the identity provider. */
export function useHandleSignOut() {
  const { signOut } = useAuth();
  const { disconnectUser } = useChatClient();
  const isSigningOut = useRef(false);

  function handleSignOut({ shouldShowNotification = false, silentSignout = true }: SignOutOptions = {}) {
    isSigningOut.current = true;
    if (shouldShowNotification)
      addNotification({ variant: 'success', isPersistent: true, content: DeletionRequested });
    const steps = [
      () => LocalStorage.resetUserStorageValues(),
      () => librarySortAndFiltersStore.reset(),
      disconnectUser,
    ];
    return cleanUpThen(steps, () => signOut({ silentMode: silentSignout })).finally(() => {
      isSigningOut.current = false;
    });
  }
  return { handleSignOut, isSigningOut };
}
