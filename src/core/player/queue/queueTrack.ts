import type { QueueTrack } from '#/platform/backgroundPlayer/types';
import type { PlayerItem } from '../items';

const masteredPicture = require('../../../../assets/player/mastered-icon.png') as number;
const trackPicture = require('../../../../assets/player/track-icon.png') as number;

export const mapPlayerItemToQueueTrack = ({ id, url, title, libraryItem }: PlayerItem): QueueTrack => ({
  id,
  url,
  title,
  artist: 'TAVRO',
  artwork: libraryItem?.isMaster ? masteredPicture : trackPicture,
});
