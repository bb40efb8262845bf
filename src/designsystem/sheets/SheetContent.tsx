import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetPadding } from './sheetLayout';

type Props = { isMeasured: boolean; hasFooter: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The padded container. It gives the sheet its height when `isMeasured`, and else fills it. */
export function SheetContent({ isMeasured, hasFooter, style, children }: Props) {
  const padding = {
    paddingTop: BottomSheetPadding,
    paddingHorizontal: BottomSheetPadding,
    paddingBottom: useSafeAreaInsets().bottom,
  };
  if (!isMeasured) return <View style={[{ flex: 1 }, padding, style]}>{children}</View>;
  return (
    <BottomSheetView enableFooterMarginAdjustment={hasFooter} style={[padding, style]}>
      {children}
    </BottomSheetView>
  );
}
