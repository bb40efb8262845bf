import { RefreshControl as NativeRefreshControl } from 'react-native';
import type { ClippedStyle, RefreshControlComponent, ReportsDrags, RestWhileCoveredComponent } from './types';

export const RefreshControl: RefreshControlComponent = NativeRefreshControl;

// A covered screen keeps its size on the phone.
export const RestWhileCovered: RestWhileCoveredComponent = ({ children }) => children;

export const reportsDrags: ReportsDrags = true;

export const clipped: ClippedStyle = { overflow: 'hidden' };
