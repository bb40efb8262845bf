/** Sees to the code that isn't part of the start. Called once, before anything is imported lazily. */
export type PrepareLaterScripts = () => void;
