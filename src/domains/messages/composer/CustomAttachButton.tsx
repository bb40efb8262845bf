import { useNavigation } from '@react-navigation/native';
import {
  AddOutlined,
  BottomSheetKeys,
  dismissBottomSheet,
  LibraryOutlined,
  openActionsBottomSheet,
  palette,
  UploadOutlined,
} from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import { useUploadFileToMessageChat } from '../uploads/useUploadFileToMessageChat';
import { RoundButton } from './RoundButton';

export function CustomAttachButton({ channelId }: { channelId: string }) {
  const navigation = useNavigation();
  const { pickFileAndUploadToChat } = useUploadFileToMessageChat(channelId);

  async function openMiniLibrary() {
    await dismissBottomSheet(BottomSheetKeys.ACTIONS);
    // The member may have left while the sheet slid out, and the picks would have no composer to go to.
    if (navigation.isFocused()) navigate(ScreenName.MiniLibraryStack, { screen: ScreenName.MiniLibrary });
  }

  function offerSources() {
    keyboard.dismiss();
    openActionsBottomSheet([
      { text: 'Library', Icon: LibraryOutlined, iconSize: 30, onPress: openMiniLibrary },
      { text: 'Upload file', Icon: UploadOutlined, iconSize: 30, onPress: pickFileAndUploadToChat },
    ]);
  }
  return (
    <RoundButton
      accessibilityLabel="Attach a file"
      defaultColor={palette.neutral[700]}
      pressedColor={palette.neutral[800]}
      onPress={offerSources}
    >
      <AddOutlined size={20} />
    </RoundButton>
  );
}
