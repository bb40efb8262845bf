export { EventIds } from './EventIds';
export { log, type Logger } from './log';
