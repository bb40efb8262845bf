import { useRef } from 'react';
import { useBusyAction } from './useBusyAction';

/** As `useBusyAction`, but drops an action while another runs: two presses can come before the button is drawn as busy. */
export function useSingleAction() {
  const [isBusy, whileBusy] = useBusyAction();
  const isRunning = useRef(false);

  async function runAlone(action: () => unknown) {
    if (isRunning.current) return;
    isRunning.current = true;
    await whileBusy(action).finally(() => (isRunning.current = false));
  }
  return [isBusy, runAlone] as const;
}
