import { useRef } from 'react';
import { useBusyAction } from '#/designsystem';
import { useSessionLinkUrl } from './useSessionLinkUrl';

/** Opens the room that `getRoomUrl` gives, which reports its own failure. Two quick presses ask for one room. */
export function useStartSession(getRoomUrl: () => Promise<string>) {
  const { openSessionLink } = useSessionLinkUrl();
  const [isStarting, whileBusy] = useBusyAction();
  const isRunning = useRef(false);

  async function startSession() {
    if (isRunning.current) return;
    isRunning.current = true;
    await whileBusy(getRoomUrl).then(openSessionLink, () => {});
    isRunning.current = false;
  }
  return { isStarting, startSession };
}
