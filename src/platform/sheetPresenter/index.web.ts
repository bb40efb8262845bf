import type { AccessibilityRole } from 'react-native';
import type { SheetAccessibility } from './types';

export { BrowserTextField as SheetTextField } from './BrowserTextField';

export const sheetAccessibility: SheetAccessibility = (label) => ({
  accessible: false,
  accessibilityRole: 'dialog' as AccessibilityRole,
  accessibilityLabel: label,
});
