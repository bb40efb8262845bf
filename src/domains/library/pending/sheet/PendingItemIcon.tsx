import { AudioFile, AudioFileMastered } from '#/core/rows/itemIcons';
import { InfoFilled, LibraryIconSize, LoadingIndicator, palette } from '#/designsystem';

export type PendingItemStatus = { isInProgress: boolean; isError: boolean; isPreviewReady: boolean };

export function PendingItemIcon({ isInProgress, isError, isPreviewReady }: PendingItemStatus) {
  if (isInProgress) return <LoadingIndicator size={30} />;
  if (isError) return <InfoFilled size={LibraryIconSize} color={palette.danger[300]} />;
  return isPreviewReady ? <AudioFile size={LibraryIconSize} /> : <AudioFileMastered size={LibraryIconSize} />;
}
