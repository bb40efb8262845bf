import type { ComponentType, ReactNode } from 'react';
import type { RefreshControlProps, ViewStyle } from 'react-native';

export type RefreshControlComponent = ComponentType<RefreshControlProps>;

/** Keeps a virtualised list from laying itself out while another screen covers it. */
export type RestWhileCoveredComponent = ComponentType<{
  children: ReactNode;
  isBesideFocusedScreen?: boolean;
  /** Without rows there is nothing to lay out, and what stands in their place goes on, such as a sound. */
  isEmpty?: boolean;
}>;

/** Whether a scroll view tells when a finger begins and ends a drag. */
export type ReportsDrags = boolean;

/** Cuts off what overflows, and never scrolls to it. */
export type ClippedStyle = ViewStyle;
