/** Whether the internet can be reached; `null` while that is not known yet. Redraws when it changes. */
export type UseIsInternetReachable = () => boolean | null;
