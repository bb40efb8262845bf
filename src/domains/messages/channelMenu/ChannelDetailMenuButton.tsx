import { useNavigation } from '@react-navigation/native';
import { MoreActionsIcon } from '#/core/navigators/MoreActionsIcon';
import {
  BottomSheetKeys,
  dismissBottomSheet,
  InfoOutlined,
  LeaveOutlined,
  openActionsBottomSheet,
  PencilOutlined,
  UserPlusOutlined,
  type ActionItem,
} from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import { openChannelInfoBottomSheet } from '../channelSheets/info/channelInfoBottomSheetStore';
import type { Channel } from '../client/types';
import type { ChannelPermissions } from '../openChannel';
import { useLeaveChannel } from './useLeaveChannel';
import { useMuteUnmuteBottomSheetProps } from './useMuteUnmuteBottomSheetProps';

function projectEntries(projectId: string, permissions: ChannelPermissions) {
  const { canEditChannelProperties } = permissions;
  const info = {
    Icon: canEditChannelProperties ? PencilOutlined : InfoOutlined,
    text: 'Channel info',
    onPress: () => openChannelInfoBottomSheet({ canEditChannelProperties, projectId }),
  };
  const invite = {
    Icon: UserPlusOutlined,
    text: 'Invite people',
    async onPress() {
      await dismissBottomSheet(BottomSheetKeys.ACTIONS);
      navigate(ScreenName.InviteUsersToProject, { projectId });
    },
  };
  return [
    ...(permissions.canSeeChannelProperties ? [info] : []),
    ...(permissions.canInviteUsersToChannel ? [invite] : []),
  ];
}

export function ChannelDetailMenuButton({
  channel,
  permissions,
}: {
  channel: Channel;
  permissions: ChannelPermissions;
}) {
  const navigation = useNavigation();
  const mute = useMuteUnmuteBottomSheetProps(channel);
  const { presentLeaveConfirmationModal } = useLeaveChannel(channel);

  async function leave() {
    const hasLeft = await presentLeaveConfirmationModal();
    await dismissBottomSheet(BottomSheetKeys.ACTIONS);
    if (hasLeft && navigation.isFocused()) navigation.goBack();
  }

  function openMenu() {
    const { projectId } = channel.data;
    const items: ActionItem[] = [...(projectId ? projectEntries(projectId, permissions) : []), mute];
    if (permissions.canLeaveChannel)
      items.push({ isDivider: true }, { Icon: LeaveOutlined, text: 'Leave', onPress: leave });
    keyboard.dismiss();
    openActionsBottomSheet(items);
  }

  return <MoreActionsIcon onPress={openMenu} />;
}
