import { createStore } from '#/foundation/store';

export const ImportAssetLibraryItemType = {
  LibraryAsset: 'LibraryAsset',
  MasteredLibraryAsset: 'MasteredLibraryAsset',
} as const;
export type ImportAssetLibraryItemType = keyof typeof ImportAssetLibraryItemType;

export type ImportedAsset = { id: string; name: string; type: ImportAssetLibraryItemType; subtitle?: string };

type Picks = {
  importedAssets: ImportedAsset[];
  /** The screen that they were picked for. */
  owner?: string;
  /** What was picked for the screens beneath, by owner. */
  aside: Record<string, ImportedAsset[]>;
};

const NextScreen = 'next screen';

/** The library's tracks that are picked for the conversation in front, until they are sent or dropped. */
export const [importAssetStore, useImportAssetStore] = createStore<Picks>('useImportAssetStore', {
  importedAssets: [],
  aside: {},
});

const putAside = ({ owner, importedAssets, aside }: Picks) =>
  owner ? { ...aside, [owner]: importedAssets } : aside;

/** For a screen that is about to open. What the one in front has picked waits there. */
export const pickForNextScreen = (importedAssets: ImportedAsset[]) =>
  importAssetStore.set('pickForNextScreen', (picks) => ({
    importedAssets,
    owner: NextScreen,
    aside: putAside(picks),
  }));

/** A screen has come to the front, and goes on with its own picks or with those made for it. */
export const takePicks = (owner: string, isNextScreen: boolean) =>
  importAssetStore.set('takePicks', (picks) => {
    if (picks.owner === owner) return {};
    if (picks.owner === NextScreen && isNextScreen) return { owner };
    return { importedAssets: picks.aside[owner] ?? [], owner, aside: putAside(picks) };
  });

/** The screen has gone. */
export const dropPicks = (owner: string) =>
  importAssetStore.set('dropPicks', (picks) => {
    const { [owner]: _, ...aside } = picks.aside;
    return picks.owner === owner ? { importedAssets: [], owner: undefined, aside } : { aside };
  });

export const setImportedAssets = (importedAssets: ImportedAsset[]) =>
  importAssetStore.set('setImportedAssets', { importedAssets });

export function addImportedAsset(asset: ImportedAsset) {
  const { importedAssets } = importAssetStore.getState();
  if (importedAssets.some(({ id }) => id === asset.id)) return;
  importAssetStore.set('addImportedAsset', { importedAssets: [...importedAssets, asset] });
}

export function resetImportAssets() {
  if (importAssetStore.getState().importedAssets.length > 0)
    importAssetStore.set('resetImportAssets', { importedAssets: [] });
}

/** The picked tracks, and how to drop them once they are sent. By then the member may have picked others, which stay. */
export function readImportedAssets() {
  const { importedAssets } = importAssetStore.getState();
  const unsent = (picks: ImportedAsset[]) => (picks === importedAssets ? [] : picks);
  const dropSent = () =>
    importAssetStore.set('dropSent', (picks) => ({
      importedAssets: unsent(picks.importedAssets),
      aside: Object.fromEntries(Object.entries(picks.aside).map(([owner, each]) => [owner, unsent(each)])),
    }));
  return { importedAssets, dropSent };
}

export const useImportedAssetsFromStore = () => useImportAssetStore(({ importedAssets }) => importedAssets);
