import { useEffect, useRef, useState } from 'react';
import type { OnTransferProgress } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { addDemoAsset, cancelDownload, removeAsset, touchAsset, type Entry } from './cacheActions';
import type { SimpleAsset } from './SimpleAsset';
import { DefaultCacheSize, startAfresh } from './testCache';

type State = {
  cacheSize: number;
  cacheUsedSize: number;
  assetsDump: Entry[];
  isLoading: boolean;
  error?: string;
  downloadProgress?: { current: number; total: number };
};

const Empty = { cacheUsedSize: 0, assetsDump: [] };

function cleanUp() {
  startAfresh(DefaultCacheSize).catch((error: unknown) =>
    log.warn('Failed to empty the test cache', EventIds.AssetManagerError, error),
  );
}

export function useAssetManager() {
  const [state, setState] = useState<State>({ ...Empty, cacheSize: DefaultCacheSize, isLoading: false });
  const isRunning = useRef(false);
  const change = (changes: Partial<State>) => setState((former) => ({ ...former, ...changes }));
  const onProgress: OnTransferProgress = ({ totalBytesWritten, totalBytesExpectedToWrite }) =>
    change({ downloadProgress: { current: totalBytesWritten, total: totalBytesExpectedToWrite } });

  useEffect(() => {
    cleanUp();
    return cleanUp;
  }, []);

  async function run(failure: string, action: () => Promise<Partial<State>>, atFirst?: Partial<State>) {
    if (isRunning.current) return;
    isRunning.current = true;
    change({ error: undefined, isLoading: true, ...atFirst });
    const outcome = await action().catch((error: unknown) => ({ error: failure + String(error) }));
    change({ ...outcome, isLoading: false, downloadProgress: undefined });
    isRunning.current = false;
  }

  const { assetsDump } = state;
  const downloading = { downloadProgress: { current: 0, total: 0 } };
  const actions = {
    setCacheSize: (cacheSize: number) => change({ cacheSize }),
    createNewAssetManager: (cacheSize: number) =>
      run('Error while creating asset manager: ', () =>
        startAfresh(cacheSize).then(() => ({ ...Empty, cacheSize })),
      ),
    getAsset: (asset: SimpleAsset) =>
      run('Error while ensuring truth: ', () => touchAsset(assetsDump, asset, onProgress), downloading),
    deleteAsset: (asset: SimpleAsset) =>
      run('Error while ensuring truth: ', () => removeAsset(assetsDump, asset)),
    addNewAsset: () =>
      run('Error while downloading asset: ', () => addDemoAsset(assetsDump, onProgress), downloading),
    cleanUp,
    cancelDownload,
  };
  return { state, actions };
}
