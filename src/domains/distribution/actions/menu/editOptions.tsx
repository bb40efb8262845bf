import { PencilOutlined } from '#/designsystem';
import type { ReleaseWizardParams } from '../../params';
import { openWizard } from '../../wizard/openWizard';
import { useCancelReleaseReviewMutation, useEditReleaseLiveMutation } from '../mutations/releaseMutations';
import { afterMenu, askFirst, type OptionBuilder } from './options';
import { ReleaseEditLiveBody } from './ReleaseEditLiveBody';

const toWizard = (params: ReleaseWizardParams) => afterMenu(() => openWizard(params));

function useReleaseListItemCancelReviewSheet() {
  const { cancelReleaseReview } = useCancelReleaseReviewMutation().actions;
  const getReleaseListItemCancelReviewSheetOption: OptionBuilder = ({ release }) => ({
    text: 'Edit',
    Icon: PencilOutlined,
    onPress: askFirst({
      title: 'Edit release?',
      text: 'Editing this release will return it to Drafts and stop the review process. You’ll need to re-submit and restart the review process.',
      submitButton: { text: 'Edit', onPress: () => cancelReleaseReview(release) },
    }),
  });
  return { getReleaseListItemCancelReviewSheetOption };
}

export function useReleaseListItemEditReleaseSheet() {
  const { getReleaseListItemCancelReviewSheetOption } = useReleaseListItemCancelReviewSheet();
  const getReleaseListItemEditReleaseSheetOption: OptionBuilder = ({ release }) => {
    const { isAllowed, reason } = release.permissions.editAsDraft;
    if (!isAllowed) return undefined;
    if (reason === 'AllowedEdit') return getReleaseListItemCancelReviewSheetOption({ release });
    const look =
      reason === 'AllowedFixIssue' ? { text: 'Fix issue' } : { text: 'Finish Release', Icon: PencilOutlined };
    return { ...look, isCTA: true, onPress: toWizard({ releaseId: release.id }) };
  };
  return { getReleaseListItemEditReleaseSheetOption };
}

export function useReleaseListItemEditLiveSheet() {
  const { editReleaseLive } = useEditReleaseLiveMutation().actions;
  const getReleaseListItemEditLiveReleaseSheetOption: OptionBuilder = ({ release }) => {
    const { id: releaseId, revision, permissions } = release;
    const { isAllowed, reason } = permissions.editAsRevision;
    if (!isAllowed && !reason) return undefined;
    const onPress = revision?.id
      ? toWizard({ releaseId, revisionId: revision.id })
      : askFirst({
          title: 'Edit a release?',
          text: 'Want to edit metadata after your release is approved? No problem!',
          body: <ReleaseEditLiveBody permissionReason={reason} />,
          submitButton: {
            text: 'Continue',
            variant: 'primary',
            onPress: () => editReleaseLive({ releaseId }),
          },
        });
    const option = { Icon: PencilOutlined, isDisabled: !isAllowed, onPress };
    return reason === 'AllowedFixIssue'
      ? { ...option, isCTA: true, text: 'Fix issue' }
      : { ...option, text: 'Edit' };
  };
  return { getReleaseListItemEditLiveReleaseSheetOption };
}
