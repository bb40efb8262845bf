export { createSidePanelNavigator, DEFAULT_SIDE_PANEL_CONFIG } from './createSidePanelNavigator';
