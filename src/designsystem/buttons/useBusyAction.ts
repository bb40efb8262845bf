import { useState } from 'react';

/** Gives the busy flag of a button, and the function that keeps it set until an action has ended, well or not. */
export function useBusyAction() {
  const [isBusy, setBusy] = useState(false);
  function whileBusy<Result>(action: () => Result | Promise<Result>) {
    setBusy(true);
    return new Promise<Result>((resolve) => resolve(action())).finally(() => setBusy(false));
  }
  return [isBusy, whileBusy] as const;
}
