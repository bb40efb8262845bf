export { BrowserRefreshControl as RefreshControl } from './BrowserRefreshControl';
export { HideWhileCovered as RestWhileCovered } from './HideWhileCovered';
