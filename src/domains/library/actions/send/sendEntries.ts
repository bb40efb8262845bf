import { navigate, ScreenName } from '#/core/navigation';
import { CommentMusicNoteOutlined, MailOutlined, type PlainActionItem } from '#/designsystem';
import { ImportAssetLibraryItemType, setImportedAssets } from '#/domains/messages';
import { getMasterProductCodeText } from '../../rows/subtitle/masterTexts';
import { closeMenu } from '../closeMenu';
import type { MenuItem } from '../types';

const pickedAssetOf = ({ id, name, isMaster }: MenuItem) => ({
  id,
  name,
  type: isMaster ? ImportAssetLibraryItemType.MasteredLibraryAsset : ImportAssetLibraryItemType.LibraryAsset,
});

const subtitleOf = ({ masterInfo }: MenuItem) =>
  masterInfo?.productCode ? getMasterProductCodeText(masterInfo.productCode) : 'Original';

export const getSendToChatOption = (item: MenuItem): PlainActionItem => ({
  text: 'Send to a chat',
  Icon: MailOutlined,
  onPress() {
    setImportedAssets([{ ...pickedAssetOf(item), subtitle: subtitleOf(item) }]);
    navigate(ScreenName.ChannelNewMessage, { allowInvitePhoneContacts: true });
    return closeMenu();
  },
});

export const getSendToChannelOption = (item: MenuItem): PlainActionItem => ({
  text: 'Send to a channel',
  Icon: CommentMusicNoteOutlined,
  onPress() {
    setImportedAssets([pickedAssetOf(item)]);
    navigate(ScreenName.ProjectsSearch);
    return closeMenu();
  },
});
