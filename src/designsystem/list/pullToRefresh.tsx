import { RefreshControl } from '#/platform/scrolling';
import { palette } from '../tokens';

export type PullToRefreshProps = {
  onRefresh?: () => void;
  refreshing?: boolean;
  /** False switches off the bounce at the ends, and pull to refresh with it. */
  bounces?: boolean;
};

/** An element and no component, because the scroll view clones it to put itself inside. */
export const pullToRefresh = ({ onRefresh, refreshing = false, bounces = true }: PullToRefreshProps) =>
  onRefresh && (
    <RefreshControl
      onRefresh={onRefresh}
      refreshing={refreshing}
      enabled={bounces}
      tintColor={palette.neutral[50]}
      colors={[palette.neutral[50]]}
      progressBackgroundColor={palette.neutral[800]}
    />
  );
