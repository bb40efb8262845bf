import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { fadeIn, Text } from '#/designsystem';

type Props = {
  title: string;
  /** How much of the window's width stays free for the header's buttons. */
  percentage?: number;
  hasMoreActionsElement?: boolean;
  /** Fades it in when it is first shown. A title that is there already doesn't blink. */
  animated?: boolean;
};

export function NavigationHeaderTitle({ title, percentage, hasMoreActionsElement, animated }: Props) {
  const { width } = useWindowDimensions();
  const [fadesIn] = useState(animated);
  const freeShare = (percentage || (hasMoreActionsElement ? 30 : 20)) / 100;
  return (
    <Animated.View style={[{ maxWidth: width * (1 - freeShare) }, fadesIn && fadeIn(500)]}>
      <Text role="heading" size="lg" numberOfLines={1} ellipsizeMode="middle" style={{ fontWeight: '500' }}>
        {title}
      </Text>
    </Animated.View>
  );
}
