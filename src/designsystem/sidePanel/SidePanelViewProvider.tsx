/*
 * Shares a panel view's options, and the state that trails behind the active panel, with
 * everything rendered inside the provider. The owner keeps control of which panel is active; the
 * provider only passes that name on.
 */
import { createContext, use, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useWindowArea } from '../layout';

/**
 * In milliseconds. The slide and the lingering timer both use it, so a panel is removed about when
 * its movement ends.
 */
export const SIDE_PANEL_ANIMATION_DURATION = 350;

export const size = {
  '2xs': 16,
  xs: 24,
  sm: 36,
  md: 48,
  lg: 64,
  xl: 80,
  '2xl': 112,
  '3xl': 176,
  '4xl': 240,
} as const;

export type SidePanelOptions = {
  /** The panel's share of the window's width. */
  widthFactor: number;
  minWidth: number;
  /**
   * The `name` of the panel to show, or null or undefined for none.
   */
  activeSidePanel: string | null | undefined;
  onCloseSidePanel: () => void;
};

export type SidePanelProps = {
  name: string;
  title: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type PanelState = SidePanelOptions & {
  /** Lags behind `activeSidePanel`, so that a panel stays drawn while it leaves or is being covered. */
  activeSidePanelAfterAnimation: SidePanelOptions['activeSidePanel'];
  setActiveSidePanelAfterAnimation: (name: SidePanelOptions['activeSidePanel']) => void;
};

const Context = createContext<PanelState | undefined>(undefined);

export function SidePanelViewProvider({ children, ...options }: SidePanelOptions & { children?: ReactNode }) {
  const [activeSidePanelAfterAnimation, setActiveSidePanelAfterAnimation] = useState<string | null>();
  return (
    <Context value={{ ...options, activeSidePanelAfterAnimation, setActiveSidePanelAfterAnimation }}>
      {children}
    </Context>
  );
}

export function useSidePanelViewContext() {
  const state = use(Context);
  if (!state) throw new Error('useSidePanelViewContext must be used within a SidePanelViewProvider');
  return state;
}

/**
 * The larger of share and minimum: with 0.3 and 370, a window 1000 wide gives 370 and one 1400
 * wide gives 420.
 */
export function usePanelWidth() {
  const { widthFactor, minWidth } = useSidePanelViewContext();
  return Math.max(useWindowArea().width * widthFactor, minWidth);
}
