import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTime } from '#/core/components';
import { usePlayPositionFromStore } from '#/core/player';
import { ClockOutlined, palette, spacing, Text } from '#/designsystem';
import { setAnnotationTimestamp } from './annotationStore';
import { Checkbox } from './Checkbox';

function ClockText({ text, color }: { text: string; color: string }) {
  return (
    <View style={styles.clock}>
      <ClockOutlined size={spacing.md} color={color} />
      <Text size="sm" color={color} style={styles.time}>
        {text}
      </Text>
    </View>
  );
}

/** While it is checked, the next comment is pinned to the moment that is playing. */
export function TimestampAnnotateButton() {
  const [isChecked, setIsChecked] = useState(true);
  const { playbackPosition } = usePlayPositionFromStore();
  // A viewer that lies beneath another one has a toggle too.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setAnnotationTimestamp(isChecked ? playbackPosition : undefined);
  }, [isFocused, isChecked, playbackPosition]);

  const time = formatTime(playbackPosition);
  return (
    <Checkbox isChecked={isChecked} onChange={setIsChecked} accessibilityLabel={`Comment at ${time}`}>
      <ClockText text={time} color={isChecked ? palette.primary[300] : palette.neutral[50]} />
    </Checkbox>
  );
}

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  time: { fontVariant: ['tabular-nums'] },
});
