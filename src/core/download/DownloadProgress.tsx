import { DownloadOutline, LoadingIndicator, type SvgIconProps } from '#/designsystem';
import { useDownloadStore } from './downloadStore';

/** The icon of a menu's "Download", which turns into the progress of a running download. */
export function DownloadProgress(props: SvgIconProps) {
  const { isInProgress, info } = useDownloadStore();
  if (!isInProgress) return <DownloadOutline {...props} />;
  return <LoadingIndicator size={props.size} progress={info.progress || undefined} />;
}
