import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeableListItem } from '#/core/rows';
import { BellOutlined, BellOutlinedOff, palette } from '#/designsystem';
import { useHandleChannelRightActions } from '../channelMenu/useHandleChannelRightActions';
import type { Channel } from '../client/types';
import { HideOutlined, ShowOutlined } from './preview/eyes';

export function SwipeableChannelPreview({ channel, children }: PropsWithChildren<{ channel: Channel }>) {
  const { isMuted, isHidden, handleMuteUnmuteClick, handleHideShowClick } =
    useHandleChannelRightActions(channel);
  const mute = {
    text: isMuted ? 'Unmute' : 'Mute',
    Icon: isMuted ? BellOutlined : BellOutlinedOff,
    backgroundColor: palette.neutral[800],
    textColor: 'white',
    onPress: handleMuteUnmuteClick,
  };
  const hide = {
    text: isHidden ? 'Unhide' : 'Hide',
    Icon: isHidden ? ShowOutlined : HideOutlined,
    backgroundColor: palette.warning[400],
    textColor: palette.neutral[1000],
    loadingStrokeColor: palette.neutral[900],
    onPress: handleHideShowClick,
  };
  return (
    <SwipeableListItem rightActions={[mute, hide]}>
      <View style={styles.face}>{children}</View>
    </SwipeableListItem>
  );
}

const styles = StyleSheet.create({ face: { backgroundColor: palette.neutral[1000] } });
