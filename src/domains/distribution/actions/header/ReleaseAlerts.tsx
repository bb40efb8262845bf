import { Alert, ClockOutlined, InfoFilled, openConfirmBottomSheet, palette, Text } from '#/designsystem';
import type { MyReleasesListItemFragment as Release } from '../../releaseList/releaseList.generated';
import { useDeleteReleaseLiveRevision } from '../mutations/releaseMutations';

const Waiting = { palette: 'warning', Icon: ClockOutlined } as const;
const Issue = { palette: 'danger', Icon: InfoFilled } as const;

function RejectedChanges({ release, revisionId }: { release: Release; revisionId: string }) {
  const { state, actions } = useDeleteReleaseLiveRevision();
  const confirm = () =>
    openConfirmBottomSheet({
      title: 'Cancel changes',
      text: `Are you sure you want to cancel the changes for "${release.title}"? This action cannot be undone.`,
      submitButton: {
        text: 'Confirm',
        onPress: () => actions.deleteReleaseLiveRevision({ releaseId: release.id, revisionId }),
      },
    });
  return (
    <Text style={{ fontWeight: '300' }}>
      {
        "We've found an issue with the changes you requested. Please check your email inbox for a message from our distribution team. "
      }
      <Text
        isLink
        color={palette.danger[500]}
        disabled={state.loading}
        onPress={confirm}
        style={{ fontWeight: '500' }}
      >
        Cancel changes
      </Text>
    </Text>
  );
}

export function ReleaseAlerts({ release }: { release: Release }) {
  const { releaseUIState, hasCoverSong, revision } = release;
  return (
    <>
      {releaseUIState === 'InProgress' && hasCoverSong && (
        <Alert {...Waiting} content="Cover songs may take up to 2 weeks to release due to licensing." />
      )}
      {releaseUIState === 'Rejected' && (
        <Alert
          {...Issue}
          content="We’ve found an issue with this release. Please check your email inbox for a message from our distribution team."
        />
      )}
      {revision?.uiState === 'InReview' && (
        <Alert
          {...Waiting}
          content="You’ve made changes to this release and they are currently being revised."
        />
      )}
      {revision?.uiState === 'Rejected' && !!revision.id && (
        <Alert {...Issue} content={<RejectedChanges release={release} revisionId={revision.id} />} />
      )}
    </>
  );
}
