import type { AskBeforePageExit } from './types';

// A phone asks nobody before it ends an application.
export const askBeforePageExit: AskBeforePageExit = () => () => {};
