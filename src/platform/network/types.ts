/** Whether the internet can be reached; `null` while that is not known yet. Redraws when it changes. */
export type UseIsInternetReachable = () => boolean | null;

/** The same, once: true when it is certain that the internet can't be reached. */
export type IsOffline = () => Promise<boolean>;
