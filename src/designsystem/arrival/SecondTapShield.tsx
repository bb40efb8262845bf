import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStore } from '#/foundation/store';
import { Drift, getFreshPress, NoticedAfterMs, type Place } from './lastPress';

const [shieldStore, useShield] = createStore<{ place?: Place }>('secondTapStore', {});

/** Call as a press takes away what it has hit. Its second half would hit what lies beneath, which is there already. */
export const ignoreSecondTap = () => shieldStore.set('ignoreSecondTap', { place: getFreshPress() });

/** Lies above everything else, for a moment, where the finger was. */
export function SecondTapShield() {
  const place = useShield((state) => state.place);
  useEffect(() => {
    const timer = place && setTimeout(shieldStore.reset, NoticedAfterMs);
    return () => clearTimeout(timer);
  }, [place]);
  return place && <View style={[styles.shield, { left: place.x - Drift, top: place.y - Drift }]} />;
}

const styles = StyleSheet.create({
  shield: {
    position: 'absolute',
    zIndex: 100,
    width: 2 * Drift,
    height: 2 * Drift,
    // Nobody sees it. But on Android, sliders and other gestures beneath feel a touch through a view without a colour.
    backgroundColor: '#00000001',
  },
});
