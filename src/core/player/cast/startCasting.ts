import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { cast } from '#/platform/cast';
import type { CastLoadRequest } from '#/platform/cast/types';
import { playerDisplayError } from '../actions/playerDisplayError';
import { setupAudioPlayer } from '../actions/setupAudioPlayer';
import { isTrackPositionReachedEnd } from '../actions/transport';
import type { PlayState, StartCastingRequest } from '../store/playerState';
import { playerStore } from '../store/playerStore';
import { getCastClient } from './castClient';

/** Only the newest hand-over may go on. An older one stops at its next step. */
let handOver: { isInPlace: boolean } | undefined;

/** Until this turns false, what the receiver reports is still about the former item. */
export const isHandingOver = () => handOver?.isInPlace === false;

export const cancelHandOver = () => (handOver = undefined);

export const setGoogleCastPlayerState = (googleCastPlayerState: PlayState) =>
  playerStore.set('setGoogleCastPlayerState', { googleCastPlayerState });

export const endCastSession = () =>
  cast
    .endSession()
    .catch((error) => log.error('[Google cast] Failed to end the session', EventIds.GoogleCastError, error));

const loadRequest = (url: string, title: string | undefined): CastLoadRequest => ({
  autoplay: false,
  mediaInfo: {
    contentUrl: url,
    contentType: 'audio/mp3',
    metadata: {
      type: 'musicTrack',
      title: title || 'TAVRO track',
      images: [{ url: Config.castLogoUrl, width: 900, height: 900 }],
    },
  },
});

const localPosition = async () =>
  (await isTrackPositionReachedEnd()) ? 0 : playerStore.getState().playbackPosition;

export async function startCasting({ url, title, position }: StartCastingRequest) {
  const client = getCastClient();
  if (!client || !url) return;
  const mine = { isInPlace: false };
  handOver = mine;
  const steps = [
    () => client.load(loadRequest(url, title)),
    setupAudioPlayer,
    () => backgroundPlayer.pause(),
    async () => (position ||= await localPosition()),
    () => client.seek(position ?? 0),
    () => (mine.isInPlace = true),
    // The lock screen may have started it again meanwhile.
    () => backgroundPlayer.pause(),
    () => client.play(),
    () => playerStore.getState().googleCastPlayerState === 'Loading' && setGoogleCastPlayerState('Playing'),
  ];
  setGoogleCastPlayerState('Loading');
  try {
    for (const step of steps) if (handOver === mine) await step();
  } catch (error) {
    if (handOver !== mine) return;
    log.error('[Google cast] Failed to start casting', EventIds.GoogleCastError, error);
    playerDisplayError(error);
    // Back on the phone the controls work and tell the truth; in the session they would show a spinner for good.
    await endCastSession();
  }
}
