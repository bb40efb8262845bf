import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { SheetAccessibility, SheetTextFieldComponent } from './types';

// Android has no such role as "dialog", and a label here would make one element of the whole sheet.
export const sheetAccessibility: SheetAccessibility = () => ({
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
});

export const SheetTextField = BottomSheetTextInput as SheetTextFieldComponent;
