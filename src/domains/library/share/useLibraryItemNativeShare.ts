/*
 * Obtains a sharing link for a library track and offers it through the platform's share dialog.
 * The handler runs shareTrack inside runMutation, which shows a progress sheet while the link is
 * requested and then passes the link to offerLink. Trouble with getting the link and trouble with
 * sharing it are logged and shown under different messages.
 */
import { openDownloadBottomSheet } from '#/core/download';
import { BottomSheetKeys, dismissBottomSheet, showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { runMutation } from '#/identity';
import { getUserSignal } from '#/foundation/store';
import { share } from '#/platform/share';
import type { NamedItem } from '../types';
import { useCreateSharingProjectLink } from './useCreateSharingProjectLink';

type Track = Pick<NamedItem, 'id' | 'name'>;

const NoLink = 'Failed to retrieve link';

/**
 * Catches its own errors, so that a failed share isn't reported by runMutation as a link that
 * couldn't be retrieved.
 */
async function offerLink(name: string, link: string) {
  try {
    const { action, activityType } = await share.text(
      `Hey, check out my track: ${name} \n${link}`,
      getUserSignal(),
    );
    // Any other action, such as a dismissed dialog, isn't an error and ends without a success log.
    if (action !== 'sharedAction') return;
    log.info('Track shared with success', EventIds.ShareLinkToActivitySuccess, {
      activityType: activityType ?? undefined,
    });
  } catch (error) {
    log.error('Error while sharing link', EventIds.QueryToGetShareLinkFailed, error);
    showFailure('Failed to share link');
  }
}

export function useLibraryItemNativeShare() {
  const { getLink } = useCreateSharingProjectLink();

  async function shareTrack({ id, name }: Track) {
    openDownloadBottomSheet({ isInfiniteProgressAnimation: true });
    // The sheet is closed on success and failure alike, before the share dialog opens. A rejection
    // still travels on to runMutation.
    const { data } = await getLink({ assetId: id, assetName: name }).finally(() =>
      dismissBottomSheet(BottomSheetKeys.DOWNLOAD),
    );
    // A reply without a link throws nothing, so it needs its own toast here.
    if (data?.createSharingProjectLink) await offerLink(name, data.createSharingProjectLink);
    else showFailure(NoLink);
  }

  const handleNativeShare = (track: Track) => async () => {
    await runMutation({
      key: `share:${track.id}`,
      run: () => shareTrack(track),
      failure: {
        toast: NoLink,
        log: { message: 'Error while getting link', eventId: EventIds.SharingLinkFailed },
      },
    });
  };
  return { handleNativeShare };
}
