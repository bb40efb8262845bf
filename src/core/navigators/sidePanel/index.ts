export {
  createSidePanelNavigator,
  DEFAULT_SIDE_PANEL_CONFIG,
  type SidePanelConfig,
} from './createSidePanelNavigator';
