import { useEffect, useEffectEvent } from 'react';
import { BottomSheetKeys, dismissBottomSheet, modalStore, openConfirmBottomSheet } from '#/designsystem';
import { runMutation } from '#/identity';
import { ignoreSignOutFailure, useHandleSignOut } from '../signOut/useHandleSignOut';
import { DeletionRequestFailure, useRequestAccountMutation } from './mutations';
import { useDeleteUserAccount } from './useDeleteUserAccount';

/** The second of the two steps, which begins when the mailed link brings its token. */
export function useConfirmDeleteAccountBottomSheet(params?: { token?: string }) {
  const { handleDeleteUserAccount } = useDeleteUserAccount();
  const { requestAccountMutation } = useRequestAccountMutation();
  const { handleSignOut } = useHandleSignOut();

  async function deleteAccount(deleteAccountToken: string) {
    if ((await handleDeleteUserAccount({ deleteAccountToken })) !== 'notEligible') return;
    const request = { key: 'requestDeletion', run: requestAccountMutation, failure: DeletionRequestFailure };
    if (!(await runMutation(request))) return;
    await dismissBottomSheet(BottomSheetKeys.CONFIRM);
    await handleSignOut({ shouldShowNotification: true }).catch(ignoreSignOutFailure);
  }

  const askToConfirm = useEffectEvent((deleteAccountToken: string) => {
    modalStore.close();
    openConfirmBottomSheet({
      title: 'Delete account?',
      text: 'Please confirm that you want to permanently delete your account, associated data and assets across all TAVRO services and apps. This can not be undone.',
      submitButton: { onPress: () => deleteAccount(deleteAccountToken) },
    });
  });

  // The same link tapped again brings the same token, in parameters of its own.
  useEffect(() => {
    const token = params?.token;
    // The step that brings the link here closes, a tick later, all that lies over the screens.
    const timer = token && setTimeout(() => askToConfirm(token));
    return () => clearTimeout(timer || undefined);
  }, [params]);
}
