import { manifestValues } from './manifest';
import type { BuildInfo } from './types';

// The local service writes its own addresses into the page it serves.
const { __TAVRO_BUILD__: pageValues } = globalThis as { __TAVRO_BUILD__?: Partial<BuildInfo> };

export const buildInfo: BuildInfo = { ...manifestValues, ...pageValues };
