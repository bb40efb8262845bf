/**
 * Gives failures of the asset cache one error class, whose `code` tells callers the cause and also
 * picks the message.
 */
export enum AssetManagerErrorCode {
  NotEnoughSpaceOnDisk = 'NotEnoughSpaceOnDiskError',
  AssetGroupAboveMaxCacheEntrySize = 'AssetGroupAboveMaxCacheEntrySizeError',
  InitializationFailedAfterTimeout = 'InitializationFailedAfterTimeoutError',
}

/**
 * Keyed by the enum's values, not its member names; a code without a text doesn't compile.
 */
const Messages: Record<AssetManagerErrorCode, string> = {
  NotEnoughSpaceOnDiskError: 'Not enough space on disk to download asset group',
  AssetGroupAboveMaxCacheEntrySizeError: 'Asset group cannot be stored in cache, exceeding max size',
  InitializationFailedAfterTimeoutError: 'AssetManager initialization timed out after 1 minute',
};

export class AssetManagerError extends Error {
  constructor(readonly code: AssetManagerErrorCode) {
    super(Messages[code]);
  }
}
