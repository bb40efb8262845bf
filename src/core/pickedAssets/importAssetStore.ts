import { createStore } from '#/foundation/store';

export const ImportAssetLibraryItemType = {
  LibraryAsset: 'LibraryAsset',
  MasteredLibraryAsset: 'MasteredLibraryAsset',
} as const;
export type ImportAssetLibraryItemType = keyof typeof ImportAssetLibraryItemType;

export type ImportedAsset = { id: string; name: string; type: ImportAssetLibraryItemType; subtitle?: string };

/** The library's tracks that are picked for a conversation, until they are sent or dropped. */
export const [importAssetStore, useImportAssetStore] = createStore('useImportAssetStore', {
  importedAssets: [] as ImportedAsset[],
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
  function dropSent() {
    if (importAssetStore.getState().importedAssets === importedAssets) resetImportAssets();
  }
  return { importedAssets, dropSent };
}

export const useImportedAssetsFromStore = () => useImportAssetStore(({ importedAssets }) => importedAssets);
