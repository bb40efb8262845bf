import { useSingleAction } from '#/designsystem';
import { useSessionLinkUrl } from './useSessionLinkUrl';

/** Opens the room that `getRoomUrl` gives, which reports its own failure. Two quick presses ask for one room. */
export function useStartSession(getRoomUrl: () => Promise<string>) {
  const { openSessionLink } = useSessionLinkUrl();
  const [isStarting, runAlone] = useSingleAction();
  const startSession = () => runAlone(() => getRoomUrl().then(openSessionLink, () => {}));
  return { isStarting, startSession };
}
