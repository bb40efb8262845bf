import type { Feature } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineState, defineTopic, type World } from '../../kit/world';
import type { LibraryItem, LibraryItemUpdate } from '../../schema.generated';
import { Alex } from '../identity/accounts';
import { signedUrl } from '../storage/objects';
import { ToneSeconds, toneKey } from '../storage/tones';

const items = defineState('library', () =>
  Array.from({ length: 39 }, (_, index) => ({
    id: `track-${index + 1}`,
    ownerId: Alex,
    name: `Track ${String(index + 1).padStart(2, '0')}`,
    creationTime: new Date(Date.UTC(2026, 0, 40 - index)).toISOString(),
    objectKey: toneKey(index + 1),
  })),
);

const updates = defineTopic<LibraryItemUpdate>('libraryUpdate');

const present = (world: World, { objectKey, ...item }: ReturnType<typeof items>[number]): LibraryItem => ({
  ...item,
  type: 'Audio',
  assetKind: 'Original',
  lastModifiedTime: item.creationTime,
  isMaster: false,
  alreadyReleased: false,
  audioInfo: { format: 'wav', duration: ToneSeconds },
  audioStream: { urlMp3: signedUrl(world, objectKey) },
});

export const library = {
  resolvers: {
    Query: {
      library(_, { paging }, { world, userId }) {
        const own = items(world).filter((item) => item.ownerId === userId);
        const start = own.findIndex((item) => item.id === paging.after) + 1;
        const page = own.slice(start, start + (paging.first ?? 20));
        return {
          items: page.map((item) => present(world, item)),
          pageInfo: {
            startCursor: page[0]?.id,
            endCursor: page.at(-1)?.id,
            hasNextPage: start + page.length < own.length,
          },
        };
      },
    },
    Mutation: {
      renameAssetV2(_, { asset: { assetId: id }, name }, { world, userId }) {
        const item = items(world).find((candidate) => candidate.id === id && candidate.ownerId === userId);
        if (!item) throw problem('AssetNotFound');
        item.name = name;
        updates.publish(world, userId, { id });
        return present(world, item);
      },
    },
    Subscription: { onLibraryItemUpdate: updates.subscription },
  },
} satisfies Feature;
