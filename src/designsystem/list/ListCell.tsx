import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** A cell's size is reported a moment after it was measured. The list throws if that row has gone by then. */
export function ListCell({ index, onLayout, ...props }: ViewProps & { index: number }) {
  const shownIndex = useRef<number>(undefined);
  useLayoutEffect(() => {
    shownIndex.current = index;
    return () => {
      shownIndex.current = undefined;
    };
  }, [index]);
  return <View {...props} onLayout={(event) => shownIndex.current === index && onLayout?.(event)} />;
}
