import type { ReportsDrags } from './types';

export { BrowserRefreshControl as RefreshControl } from './BrowserRefreshControl';
export { HideWhileCovered as RestWhileCovered } from './HideWhileCovered';

export const reportsDrags: ReportsDrags = false;
