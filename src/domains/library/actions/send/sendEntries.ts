import { pickForNextScreen } from '#/core/pickedAssets';
import { CommentMusicNoteOutlined, MailOutlined, type PlainActionItem } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { toImportedAsset } from '../../rows/press/toImportedAsset';
import { closeMenu } from '../closeMenu';
import type { MenuItem } from '../../types';

export const getSendToChatOption = (item: MenuItem): PlainActionItem => ({
  text: 'Send to a chat',
  Icon: MailOutlined,
  onPress() {
    pickForNextScreen([toImportedAsset(item)]);
    navigate(ScreenName.ChannelNewMessage, { allowInvitePhoneContacts: true });
    return closeMenu();
  },
});

export const getSendToChannelOption = (item: MenuItem): PlainActionItem => ({
  text: 'Send to a channel',
  Icon: CommentMusicNoteOutlined,
  onPress() {
    const { id, name, type } = toImportedAsset(item);
    pickForNextScreen([{ id, name, type }]);
    navigate(ScreenName.ProjectsSearch);
    return closeMenu();
  },
});
