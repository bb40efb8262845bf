import { lazyScreen } from '#/core/navigators';
import { spacing } from '#/designsystem';
import { LibraryListContentType } from '../../place/contentTypes';
import { useLibraryFolderContext } from '../../place/LibraryFolderContext';
import { EmptyState } from './EmptyState';
import { NoResultsFilterView } from './NoResultsFilterView';

const DemonstrationCard = lazyScreen(() =>
  import('./DemonstrationCard').then((module) => module.DemonstrationCard),
);

type Props = {
  contentType: LibraryListContentType;
  hasFiltersActivated?: boolean;
  /** 0 until the list has been measured. */
  height: number;
  onDemoPlayingChange: (isPlaying: boolean) => void;
};

export function LibraryListEmpty({ contentType, hasFiltersActivated, height, onDemoPlayingChange }: Props) {
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  if (isMoveToPickerLibraryFolder) return null;
  if (hasFiltersActivated) return <NoResultsFilterView height={height ? height - spacing.md : undefined} />;
  if (contentType === LibraryListContentType.Root) {
    return <DemonstrationCard height={height} onPlayerStateChangeCallback={onDemoPlayingChange} />;
  }
  return <EmptyState contentType={contentType} height={height} />;
}
