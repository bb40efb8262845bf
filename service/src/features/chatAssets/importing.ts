import { randomUUID } from 'node:crypto';
import { linkSync } from 'node:fs';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import type { ImportAssetInput } from '../../schema.generated';
import { addItem } from '../library/changes';
import type { Audio } from '../library/items';
import { objectFile } from '../storage/objects';
import { songOf } from '../storage/tones';
import { itemNameOf } from '../uploads/processing';
import { requireAsset, requireChannel } from './assets';

/** The copy's files get its own id, so that it outlives the message and the track it came from. */
function copyAudio(world: World, id: string, audio: Audio): Audio {
  function copy(key: string) {
    if (songOf(key)) return key;
    const copyKey = id + key.slice(key.indexOf('.'));
    linkSync(objectFile(world, key), objectFile(world, copyKey));
    return copyKey;
  }
  const key = copy(audio.key);
  return {
    ...audio,
    key,
    streamKey: audio.streamKey && (audio.streamKey === audio.key ? key : copy(audio.streamKey)),
  };
}

/** All of them or none. */
export function importAssets(asker: Asker, wanted: ImportAssetInput[]) {
  const { world, userId: ownerId } = asker;
  const tracks = wanted.map(({ channelId, assetId }) => {
    const { name, audio } = requireAsset(world, requireChannel(asker, channelId, 'contribute'), assetId);
    if (!audio) throw problem('AudioNotFound');
    return { name: itemNameOf(name), audio };
  });
  for (const { name, audio } of tracks) {
    const id = randomUUID();
    addItem(world, {
      id,
      ownerId,
      name,
      type: 'Audio',
      assetKind: 'Original',
      audio: copyAudio(world, id, audio),
    });
  }
  return true;
}
