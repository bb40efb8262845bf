import { RefreshControl as NativeRefreshControl } from 'react-native';
import type { RefreshControlComponent, RestWhileCoveredComponent } from './types';

export const RefreshControl: RefreshControlComponent = NativeRefreshControl;

// A covered screen keeps its size on the phone.
export const RestWhileCovered: RestWhileCoveredComponent = ({ children }) => children;
