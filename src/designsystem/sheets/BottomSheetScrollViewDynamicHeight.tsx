import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { useKeyboardSelection } from '../keyboard/keyboardStore';
import { BottomSheetPadding, useHandleLayout } from './sheetLayout';

type Props = {
  snapPoints?: number[];
  scrollViewRef?: Ref<BottomSheetScrollViewMethods>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** No taller than the last snap point, or than the room above the keyboard while that is up. */
export function BottomSheetScrollViewDynamicHeight({
  snapPoints,
  scrollViewRef,
  contentContainerStyle,
  children,
}: Props) {
  const { height } = useWindowDimensions();
  const { handleHeight } = useHandleLayout();
  const roomAboveKeyboard = useKeyboardSelection((keyboard) =>
    keyboard.isKeyboardVisible
      ? height - keyboard.additionalTopContentHeight - keyboard.keyboardHeight
      : undefined,
  );
  const sheetHeight = roomAboveKeyboard ?? snapPoints?.at(-1);

  return (
    <BottomSheetScrollView
      ref={scrollViewRef}
      keyboardShouldPersistTaps="handled"
      style={{ maxHeight: sheetHeight && sheetHeight - handleHeight }}
      contentContainerStyle={[
        { width: '100%', paddingHorizontal: BottomSheetPadding },
        contentContainerStyle,
      ]}
    >
      {children}
    </BottomSheetScrollView>
  );
}
