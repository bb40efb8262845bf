import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStore } from '#/foundation/store';
import { Drift, getFreshPress, NoticedAfterMs, type Place } from './lastPress';

const [shieldStore, useShield] = createStore<{ place?: Place; forMs?: number }>('secondTapStore', {});

/** Call as a press takes away what it has hit. Its second half would hit what lies beneath, which is there already. */
export const ignoreSecondTap = (forMs = NoticedAfterMs) =>
  shieldStore.set('ignoreSecondTap', { place: getFreshPress(), forMs });

/** Lies above everything else, for a moment, where the finger was. */
export function SecondTapShield() {
  const { place, forMs } = useShield((state) => state);
  useEffect(() => {
    const timer = place && setTimeout(shieldStore.reset, forMs);
    return () => clearTimeout(timer);
  }, [place, forMs]);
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
