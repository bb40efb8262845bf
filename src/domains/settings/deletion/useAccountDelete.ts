import { openConfirmBottomSheet } from '#/designsystem';
import { runMutation } from '#/identity';
import {
  DeletionRequestFailure,
  useRequestAccountMutation,
  useRequestUserAccountDeletionMutation,
} from './mutations';
import { useOpenDeleteAccountModal } from './useOpenDeleteAccountModal';

/** The first of the two steps: it ends with a mailed link, or with a request to the support team. */
export function useAccountDelete() {
  const { requestUserAccountDeletionMutation } = useRequestUserAccountDeletionMutation();
  const { requestAccountMutation } = useRequestAccountMutation();
  const { openDeleteAccountModal } = useOpenDeleteAccountModal();

  async function requestDeletion() {
    const { canUserBeDeletedWithoutZendeskTicket } = await requestUserAccountDeletionMutation();
    if (canUserBeDeletedWithoutZendeskTicket) return openDeleteAccountModal('LinkSent');
    await requestAccountMutation();
    openDeleteAccountModal('Requested');
  }

  const handleOpenDeleteAccountBottomSheet = () =>
    openConfirmBottomSheet({
      title: 'Delete account?',
      text: 'This will permanently delete your account, associated data and assets across all TAVRO services and apps. This can not be undone.',
      submitButton: {
        onPress: () =>
          runMutation({ key: 'requestDeletion', run: requestDeletion, failure: DeletionRequestFailure }),
      },
    });
  return { handleOpenDeleteAccountBottomSheet };
}
