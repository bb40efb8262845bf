import { BellOutlined, BellOutlinedOff } from '#/designsystem';
import type { Channel } from '../client/types';
import { useHandleChannelRightActions } from './useHandleChannelRightActions';

const lookWhen = (isMuted: boolean) =>
  isMuted
    ? { Icon: BellOutlined, text: 'Unmute notifications' }
    : { Icon: BellOutlinedOff, text: 'Mute notifications' };

export function useMuteUnmuteBottomSheetProps(channel: Channel) {
  const { isMuted, handleMuteUnmuteClick } = useHandleChannelRightActions(channel);
  return { ...lookWhen(isMuted), onPress: async () => lookWhen(await handleMuteUnmuteClick()) };
}
