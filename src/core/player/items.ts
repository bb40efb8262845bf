import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';

export type ChatAssetItem = { channelId: string; chatAssetId: string };

export type PlayerItem = {
  id: string;
  url: string;
  title: string;
  libraryItem?: LibraryItemFragment;
  waveformUrl?: string;
  waveformData?: number[];
  chatAssetItem?: ChatAssetItem;
};

export const mapLibraryItemsToPlayerItem = (items?: readonly LibraryItemFragment[] | null): PlayerItem[] =>
  (items ?? []).flatMap((libraryItem) => {
    const { id, name, type, audioStream } = libraryItem;
    const url = audioStream?.urlMp3;
    return type === 'Audio' && url ? [{ id, url, title: name, libraryItem }] : [];
  });
