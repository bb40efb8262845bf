import type { CastClient } from '#/platform/cast/types';
import { playerStore } from '../store/playerStore';

let current: CastClient | undefined;

export const getCastClient = () => current;

export function setCastClient(client: CastClient | undefined) {
  current = client;
  playerStore.set('setIsGoogleCastConnected', {
    isGoogleCastConnected: Boolean(client),
    googleCastPlayerState: null,
  });
}
