import { createScriptedCast } from './createScriptedCast';
import type { Cast, CastClient } from './types';

// A browser has no receiver in reach, unless a journey has put one into the page.
const page = globalThis as { __TAVRO_CAST_RECEIVER__?: CastClient };

export const cast: Cast = createScriptedCast(() => page.__TAVRO_CAST_RECEIVER__);
