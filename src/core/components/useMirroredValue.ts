import { useState } from 'react';
import { useAnimatedReaction, type DerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** An animated value as component state, for what only React can draw. Each change redraws the caller. */
export function useMirroredValue<Value>(
  source: Pick<DerivedValue<Value>, 'get'> | undefined,
  initial: Value,
) {
  const [value, setValue] = useState(initial);
  useAnimatedReaction(
    () => source?.get(),
    (current, previous) => {
      if (current !== undefined && current !== previous) scheduleOnRN(setValue, current);
    },
  );
  return source ? value : initial;
}
