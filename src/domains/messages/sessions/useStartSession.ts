import { useSingleAction, watchPlace } from '#/designsystem';
import { useSessionLinkUrl } from './useSessionLinkUrl';

/** Opens the room that `getRoomUrl` gives, which reports its own failure. Two quick presses ask for one room. */
export function useStartSession(getRoomUrl: () => Promise<string>) {
  const { openSessionLink } = useSessionLinkUrl();
  const [isStarting, runAlone] = useSingleAction();
  async function enterRoom() {
    const isStillHere = watchPlace();
    const [room] = await Promise.allSettled([getRoomUrl()]);
    // A call must not begin for somebody who has gone on to other things.
    if (room.status === 'fulfilled' && isStillHere()) openSessionLink(room.value);
  }
  return { isStarting, startSession: () => runAlone(enterRoom) };
}
