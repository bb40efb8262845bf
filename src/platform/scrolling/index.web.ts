import type { ClippedStyle, ReportsDrags } from './types';

export { BrowserRefreshControl as RefreshControl } from './BrowserRefreshControl';
export { HideWhileCovered as RestWhileCovered } from './HideWhileCovered';

export const reportsDrags: ReportsDrags = false;

// What is merely hidden, a browser scrolls sideways to bring an element into view, and leaves it so.
export const clipped: ClippedStyle = { overflow: 'clip' as 'hidden' };
