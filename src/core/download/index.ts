export { ChatAsset, LibraryAsset } from './downloadableAssets';
export { DownloadBottomSheet } from './DownloadBottomSheet';
export { openDownloadBottomSheet, useDownloadStore } from './downloadStore';
export { useDownload } from './useDownload';
export { DownloadProgress } from './DownloadProgress';
