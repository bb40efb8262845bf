import { settings } from './settings';
import type { World } from './world';

export const DayMs = 86_400_000;

/** How long work that takes so many seconds in life takes at the service's pace. */
export const pacedMs = (world: World, seconds: number) => seconds * 1000 * settings(world).pace;
