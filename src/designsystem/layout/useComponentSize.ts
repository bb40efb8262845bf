import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const QuietTime = 500;
const Unmeasured = { width: 0, height: 0 };

/** Measures one view. Its first size comes at once, a later one when it has stopped changing. */
export function useComponentSize(isDebounced = true) {
  const [size, setSize] = useState(Unmeasured);
  const latest = useRef(Unmeasured);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    // A browser lays a covered screen out at nothing; its views must have their size when it returns.
    if (width === 0 && height === 0) return;
    if (width === latest.current.width && height === latest.current.height) return;
    const isFirst = latest.current === Unmeasured;
    latest.current = { width, height };

    const publish = () =>
      setSize((shown) => (shown.width === width && shown.height === height ? shown : { width, height }));
    clearTimeout(timer.current);
    if (isFirst || !isDebounced) publish();
    else timer.current = setTimeout(publish, QuietTime);
  }
  return [size, onLayout] as const;
}
