export { log } from './appLogger';
export { CommonEventIds } from './CommonEventIds';
export { EventIds } from './EventIds';
export { LogLevel } from './levels';
export type { Logger } from './LogService';
