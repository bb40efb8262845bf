import { use, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable as PlainPressable, type PressableProps, type View } from 'react-native';
import { ArrivalContext } from './Arrival';
import { isWithinReach, placeOf } from './lastPress';

/** Whether the button moves, or has just come to lie where the finger was. */
function useIsTooNew(view: { current: View | null }) {
  const arriving = use(ArrivalContext);
  const [elsewhere, setElsewhere] = useState<typeof arriving>();

  useEffect(() => {
    const { restCount, place } = arriving ?? {};
    if (!restCount || !place) return undefined;
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        if (!isWithinReach(place, { x, y, width, height })) setElsewhere(arriving);
      });
    // A motion is told to have ended a frame before its last position is drawn.
    let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(measure)));
    return () => cancelAnimationFrame(frame);
  }, [arriving, view]);
  return arriving !== undefined && arriving !== elsewhere;
}

/** Disabled, without looking so, while it is too new to be what a finger at its place is after. */
export function Pressable({ ref, disabled, ...props }: PressableProps & { ref?: Ref<View> }) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current!);
  const isTooNew = useIsTooNew(view);
  return <PlainPressable {...props} ref={view} disabled={disabled || isTooNew} />;
}

/** For what fills the window, and so lies under every finger: it ignores a press at the old place only. */
export function BackdropPressable({ onPress, ...props }: PressableProps & { onPress: () => void }) {
  const place = use(ArrivalContext)?.place;
  return (
    <PlainPressable
      {...props}
      onPress={(event) => {
        if (!place || !isWithinReach(place, placeOf(event))) onPress();
      }}
    />
  );
}
