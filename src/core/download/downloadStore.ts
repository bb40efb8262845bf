import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import { type ByteAmount, parseBytes } from '#/foundation/files';
import { createStore } from '#/foundation/store';

type DownloadInfo = { bytes: ByteAmount; totalBytes: ByteAmount; progress: number };

/** Whoever follows the progress redraws about a hundred times, however often the transfer reports. */
const SmallestStep = 0.01;

export const toDownloadInfo = (written: number, expected: number): DownloadInfo => ({
  bytes: parseBytes(written),
  totalBytes: parseBytes(expected),
  progress: expected > 0 ? written / expected : 0,
});

const NoProgress = toDownloadInfo(0, 0);

const [store, useSelection] = createStore('downloadStore', {
  info: NoProgress,
  isInProgress: false,
  cancelDownload: async () => {},
});

const [sheetStore, useSheet] = createSheetStore<{ isInfiniteProgressAnimation: boolean }>(
  'downloadSheetStore',
  BottomSheetKeys.DOWNLOAD,
  { keepsData: true },
);

const actions = {
  setInfo(info: DownloadInfo) {
    const shown = store.getState().info;
    const isNews =
      shown.totalBytes.value === 0
        ? info.totalBytes.value > 0
        : info.progress - shown.progress > SmallestStep;
    if (isNews) store.set('setInfo', { info });
  },
  clearInfo: () => store.set('clearInfo', { info: NoProgress }),
  setCancelDownload: (cancelDownload: () => Promise<void>) =>
    store.set('setCancelDownload', { cancelDownload }),
  setIsInProgress: (isInProgress: boolean) => store.set('setIsInProgress', { isInProgress }),
  reset: () => store.set('reset', { info: NoProgress, isInProgress: false }),
};

export const downloadBottomSheetStore = { ...store, ...actions };

/** With `isInfiniteProgressAnimation` the sheet serves any short wait; the caller dismisses it. */
export const openDownloadBottomSheet = ({ isInfiniteProgressAnimation = false } = {}) =>
  sheetStore.open({ isInfiniteProgressAnimation });

export const closeDownloadBottomSheet = sheetStore.close;

export function useDownloadStore() {
  const { isVisible, data } = useSheet();
  const download = useSelection((state) => state);
  return {
    isVisible,
    isInfiniteProgressAnimation: !!data?.isInfiniteProgressAnimation,
    ...download,
    ...actions,
  };
}
