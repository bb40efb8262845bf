import type { PrepareLaterScripts } from './types';

// A phone has all of its code before it starts.
export const prepareLaterScripts: PrepareLaterScripts = () => {};
