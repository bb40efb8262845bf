import { Trash } from '#/designsystem';
import { CdArrowOutlined, CdPauseFilled } from '../../icons';
import { getReleaseTitle } from '../../visuals/formats';
import {
  useDeleteReleaseMutation,
  usePauseReleaseListItemMutation,
  useResumeReleaseListItemMutation,
} from '../mutations/releaseMutations';
import { askFirst, type OptionBuilder } from './options';

export function useReleaseListItemDeleteSheet() {
  const { deleteRelease } = useDeleteReleaseMutation().actions;
  const getDeleteReleaseSheetOption: OptionBuilder = ({ release }) => {
    if (!release.permissions.canDelete) return undefined;
    const onPress = askFirst({
      title: 'Delete release?',
      text: `Are you sure you want to delete "${getReleaseTitle(release)}"? This action cannot be undone.`,
      submitButton: { text: 'Delete', onPress: () => deleteRelease(release) },
    });
    return { text: 'Delete Release', Icon: Trash, onPress };
  };
  return { getDeleteReleaseSheetOption };
}

export function useReleaseListItemPauseReleaseSheet() {
  const { pauseRelease } = usePauseReleaseListItemMutation().actions;
  const getReleaseListItemPauseReleaseSheetOption: OptionBuilder = ({ release }) => {
    if (!release.permissions.canPause) return undefined;
    const onPress = askFirst({
      title: 'Pause release?',
      text: `“${release.title}” will be removed from all stores and you'll stop getting trends and earnings. You can put it back up whenever you want.`,
      submitButton: { text: 'Pause', onPress: () => pauseRelease(release) },
    });
    return { text: 'Pause', Icon: CdPauseFilled, onPress };
  };
  return { getReleaseListItemPauseReleaseSheetOption };
}

export function useReleaseListItemResumeReleaseSheet() {
  const { resumeRelease } = useResumeReleaseListItemMutation().actions;
  const getReleaseListItemResumeReleaseSheetOption: OptionBuilder = ({ release }) => {
    if (!release.permissions.canResume) return undefined;
    const onPress = askFirst({
      title: 'Resume release?',
      text: `“${release.title}” will be back in stores in a couple days, and you’ll get data and earnings again.`,
      submitButton: { text: 'Resume', onPress: () => resumeRelease(release) },
    });
    return { text: 'Resume', Icon: CdArrowOutlined, onPress };
  };
  return { getReleaseListItemResumeReleaseSheetOption };
}
