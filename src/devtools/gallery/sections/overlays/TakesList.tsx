/*
 * Shows a long list that grows by a refresh gesture, with a button over its corner. Scrolling
 * writes the offset into a shared value, from which the button's opacity follows without a React
 * render, while a refresh changes state and so renders the list again.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { List, spacing, type ListRef } from '#/designsystem';
import { DemoButton, TrackRow, tracks } from './demoParts';

/** A pull adds a take at the top. The button fades in with the scrolling. */
export function TakesList() {
  const list = useRef<ListRef<string>>(null);
  // Names double as row keys, so they have to stay unique: the list starts with 5000, and the
  // first refresh adds `Take 5001`.
  const [takes, setTakes] = useState(tracks);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  // An offset of 50 gives an opacity of 0.25; from 200 on it stays at 1.
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(offset.get() / 200, 1) }));
  return (
    <>
      <List
        ref={list}
        testID="takes"
        data={takes}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <TrackRow name={item} />}
        onScroll={onScroll}
        onRefresh={() => setTakes([`Take ${takes.length + 1}`, ...takes])}
      />
      <Animated.View style={[styles.corner, fade]}>
        <DemoButton
          title="To the top"
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', right: spacing.md, bottom: spacing.md } });
