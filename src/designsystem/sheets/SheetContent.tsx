import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetPadding } from './sheetLayout';

type Props = { isMeasured: boolean; footerHeight: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * The padded container. It gives the sheet its height when `isMeasured`, and else fills it.
 * What outgrows the window, as large text on a phone that lies on its side does, scrolls.
 */
export function SheetContent({ isMeasured, footerHeight, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const padding = {
    paddingTop: BottomSheetPadding,
    paddingHorizontal: BottomSheetPadding,
    // A footer keeps clear of the gesture bar by itself.
    paddingBottom: footerHeight ? 0 : bottom,
    // Not left to the presenter, whose room for the footer doesn't count towards the height in a browser.
    marginBottom: footerHeight,
  };
  const content = <View style={[!isMeasured && { flex: 1 }, padding, style]}>{children}</View>;
  if (!isMeasured) return content;
  return <BottomSheetScrollView keyboardShouldPersistTaps="handled">{content}</BottomSheetScrollView>;
}
