import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isLargeScreen } from '../layout';
import { SidePanelLargeScreen } from './SidePanelLargeScreen';
import { SidePanelMain } from './SidePanelMain';
import { SidePanelSmallScreen } from './SidePanelSmallScreen';
import { SidePanelViewProvider, type SidePanelOptions, type SidePanelProps } from './SidePanelViewProvider';

export const SidePanel = (props: SidePanelProps) =>
  isLargeScreen ? <SidePanelLargeScreen {...props} /> : <SidePanelSmallScreen {...props} />;

type Props = SidePanelOptions & { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A main area and named panels, of which the owner shows at most one: beside it on a tablet, over it on a phone. */
export function SidePanelView({ style, children, ...options }: Props) {
  return (
    <SidePanelViewProvider {...options}>
      <View style={[styles.row, isLargeScreen ? styles.clipped : styles.aboveSiblings, style]}>
        {children}
      </View>
    </SidePanelViewProvider>
  );
}
SidePanelView.Provider = SidePanelViewProvider;
SidePanelView.MainPanel = SidePanelMain;
SidePanelView.SidePanel = SidePanel;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  clipped: { overflow: 'hidden' },
  // On a phone the panel reaches out of the row, over the screen's own header.
  aboveSiblings: { zIndex: 1 },
});
