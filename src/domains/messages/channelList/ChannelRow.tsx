import { memo } from 'react';
import { View } from 'react-native';
import type { Channel } from '../client/types';
import { CustomChannelPreview } from './preview/CustomChannelPreview';
import { selectChannel } from './selectChannel';
import { SwipeableChannelPreview } from './SwipeableChannelPreview';

/** It follows its own channel, so the list need not draw it again when rows move. */
export const ChannelRow = memo(function ChannelRow({ channel }: { channel: Channel }) {
  return (
    <View testID="channel-row">
      <SwipeableChannelPreview channel={channel}>
        <CustomChannelPreview channel={channel} onSelect={selectChannel} />
      </SwipeableChannelPreview>
    </View>
  );
});
