import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ComponentType, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** Left alone, the presenter calls every sheet a slider, whose children screen readers may skip. */
export type SheetAccessibility = (
  label: string,
) => Pick<BottomSheetModalProps, 'accessible' | 'accessibilityRole' | 'accessibilityLabel'>;

export type SheetTextFieldProps = TextInputProps & { ref?: Ref<TextInput> };

/** A text field that lifts its sheet above the keyboard. */
export type SheetTextFieldComponent = ComponentType<SheetTextFieldProps>;
