import {
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
  type GestureEventHandlerCallbackType as Handler,
  type GestureEventsHandlersHookType,
} from '@gorhom/bottom-sheet';
import { scheduleOnRN } from 'react-native-worklets';
import { swallowClickAfterDrag } from '#/platform/dragClick';

/**
 * A sheet follows no finger while it is blocked or being dismissed.
 * The presenter's own switch for that would mount the content anew, and lose what was typed.
 */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const { enablePanDownToClose, animatedAnimationState } = useBottomSheetInternal();

  function guarded(handler: Handler, isAllowed: boolean): Handler {
    return (source, event) => {
      'worklet';
      if (isAllowed && !animatedAnimationState.get().isForcedClosing) handler(source, event);
    };
  }
  const end = guarded(handleOnEnd, true);
  return {
    handleOnStart: guarded(handleOnStart, enablePanDownToClose),
    handleOnChange: guarded(handleOnChange, enablePanDownToClose),
    // One that was blocked halfway through a drag still returns to its place.
    handleOnEnd(source, event) {
      'worklet';
      scheduleOnRN(swallowClickAfterDrag);
      end(source, event);
    },
    handleOnFinalize,
  };
};
