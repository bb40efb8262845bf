/*
 * Offers a check box that shows the viewed track's position and decides whether the next comment
 * carries it. The position comes from the player's store for the asset in the surrounding context,
 * and an effect copies it to the annotation store. The composer's side thus needs no link to this
 * component, only the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { formatTime } from '#/core/components';
import { usePlayPositionFromStore } from '#/core/player';
import { ClockOutlined, palette, spacing, Text } from '#/designsystem';
import { setAnnotationTimestamp } from './annotationStore';
import { Checkbox } from './Checkbox';
import { useViewedAsset } from './ViewedAssetContext';

type ClockProps = { text: string; textStyle: TextStyle; iconColor: string };

function ClockText({ text, textStyle, iconColor }: ClockProps) {
  return (
    <View style={styles.clock}>
      <ClockOutlined size={spacing.md} color={iconColor} />
      <Text size="sm" style={[styles.time, textStyle]}>
        {text}
      </Text>
    </View>
  );
}

/** While it is checked, the next comment is pinned to where the track stands. */
export function TimestampAnnotateButton() {
  // Starts checked, so a comment is pinned unless the user opts out.
  const [isChecked, setIsChecked] = useState(true);
  const { playbackPosition } = usePlayPositionFromStore(useViewedAsset()?.id);
  // A viewer that lies beneath another one has a toggle too.
  const isFocused = useIsFocused();
  useEffect(() => {
    // All toggles write to the same store, so only the one on the focused screen may do so.
    // Unchecking writes `undefined`, which differs from 0, the start of the track. On regaining
    // focus the effect runs again and restores this screen's value.
    if (isFocused) setAnnotationTimestamp(isChecked ? playbackPosition : undefined);
  }, [isFocused, isChecked, playbackPosition]);

  const color = isChecked ? palette.primary[300] : palette.neutral[50];
  const time = formatTime(playbackPosition);
  return (
    <Checkbox isChecked={isChecked} onChange={setIsChecked} accessibilityLabel={`Comment at ${time}`}>
      <ClockText text={time} textStyle={{ color }} iconColor={color} />
    </Checkbox>
  );
}

/**
 * Digits of equal width keep the label from shifting while the time runs.
 */
const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  time: { fontVariant: ['tabular-nums'] },
});
