import type { HeaderEdgeInset } from './types';

export const headerEdgeInset: HeaderEdgeInset = 0;
