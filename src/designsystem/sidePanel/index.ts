export { SidePanelLargeScreen } from './SidePanelLargeScreen';
export { SidePanelMain } from './SidePanelMain';
export { SidePanelSmallScreen } from './SidePanelSmallScreen';
export { SidePanel, SidePanelView } from './SidePanelView';
export {
  SIDE_PANEL_ANIMATION_DURATION,
  SidePanelViewProvider,
  size,
  useSidePanelViewContext,
} from './SidePanelViewProvider';
export { useLingering } from './useLingering';
export { useSlide } from './useSlide';
