import type { AccessibilityRole } from 'react-native';
import type { SheetAccessibility } from './types';

export { BrowserTextField as SheetTextField } from './BrowserTextField';

// The presenter's frames hide what overflows them. A browser would still scroll them to show a focused
// control, and the sheet would stay shifted. The presenter sets that style inline, past any property.
document.head.appendChild(document.createElement('style')).textContent =
  '[style*=hidden]:is([role=dialog], :has([role=dialog])) { overflow: clip !important }';

export const sheetAccessibility: SheetAccessibility = (label) => ({
  accessible: false,
  accessibilityRole: 'dialog' as AccessibilityRole,
  accessibilityLabel: label,
});
