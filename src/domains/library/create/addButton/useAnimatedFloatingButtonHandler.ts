import { pickAFile_notThrowable } from '#/core/upload';
import {
  openActionsBottomSheet,
  type PlainActionItem,
  spacing,
  StarOutlined,
  StemsOutlined,
  UploadOutlined,
} from '#/designsystem';
import { InteractionSource } from '#/foundation/analytics';
import { navigate, ScreenName } from '#/foundation/navigation';
import { FeatureFlagNames, useFF } from '#/identity';
import { FolderOutlined, MasterFilled } from '../../filters/icons';
import { closeMenu } from '../../actions/closeMenu';
import { usePickAndSendFileToLibrary } from '../../upload';
import { openCreateFolderBottomSheet } from '../folder/createFolderBottomSheetStore';

type Folder = { folderId: string; canHaveSubFolders?: boolean | null };

const stems: PlainActionItem = {
  text: 'Stems',
  subtext: 'Create an a cappella, instrumental or individual stems',
  badgeText: 'New',
  Icon: StemsOutlined,
  async onPress() {
    await closeMenu();
    const file = await pickAFile_notThrowable();
    if (!file) return;
    navigate(ScreenName.LibraryStemsStack, {
      screen: ScreenName.LibraryCreateStemsScreen,
      params: { fileName: file.name, fileUri: file.uri, fileSize: file.size, fileMimeType: file.mimeType },
    });
  },
};

const studio: PlainActionItem = {
  text: 'Studio AI',
  subtext: 'Create a mix with AI',
  badgeText: 'Beta',
  Icon: StarOutlined,
  async onPress() {
    await closeMenu();
    navigate(ScreenName.StudioStack, { screen: ScreenName.StudioHome });
  },
};

/** The actions that put something into a folder, or without one at the top of the library. */
function useAddActions(folderId: string | undefined) {
  const { pickAndSendFile } = usePickAndSendFileToLibrary();

  function pickAndUpload(options: Parameters<typeof pickAndSendFile>[0]) {
    void closeMenu();
    return pickAndSendFile({ ...options, folderId });
  }

  return {
    master: {
      text: 'Master',
      Icon: MasterFilled,
      onPress: () =>
        pickAndUpload({ shouldCreatePreview: true, interactionSource: InteractionSource.NewActionMaster }),
    },
    upload: {
      text: 'Upload',
      Icon: UploadOutlined,
      onPress: () => pickAndUpload({ shouldCreatePreview: false }),
    },
    newFolder: {
      text: 'Folder',
      Icon: FolderOutlined,
      onPress: () => openCreateFolderBottomSheet({ parentFolderId: folderId }),
    },
  };
}

/** Without a folder, for the top of the library, which offers more and says more about it. */
export function useAnimatedFloatingButtonHandler(folder?: Folder) {
  const { master, upload, newFolder } = useAddActions(folder?.folderId);
  const hasStudio = useFF(FeatureFlagNames.StudioAI);

  const folderRows = () => [master, upload, ...(folder?.canHaveSubFolders ? [newFolder] : [])];
  const rootRows = () =>
    [
      { ...master, subtext: 'Master a track instantly' },
      stems,
      ...(hasStudio ? [studio] : []),
      { ...upload, subtext: 'Add a file to your library' },
      { ...newFolder, subtext: 'Organize your files' },
    ].map((row) => ({ ...row, iconSize: spacing.xxl, style: { paddingVertical: spacing.xxs } }));

  return { handleOnPress: () => openActionsBottomSheet(folder ? folderRows() : rootRows()) };
}
