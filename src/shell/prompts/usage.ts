import { useEffect, useEffectEvent } from 'react';
import { TavroInternalEvent, appEvents } from '#/foundation/events';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';

async function claimToday() {
  const today = new Date().toLocaleDateString();
  if ((await LocalStorage.getItem(AppStorageKeyNames.LastAppOpenedDate)) === today) return false;
  await LocalStorage.setItem(AppStorageKeyNames.LastAppOpenedDate, today);
  return true;
}

let claim: Promise<boolean> | undefined;
const joinClaim = () => (claim ??= claimToday().finally(() => (claim = undefined)));

/** One opening of the home tabs. */
export type Opening = { isNewDay: Promise<boolean>; signal: AbortSignal };

/** The prompts start together and share one stored date, so they must share the answer too. */
export function useAtOpening(prompt: (opening: Opening) => Promise<void>) {
  const start = useEffectEvent(prompt);
  useEffect(() => {
    const mounted = new AbortController();
    void start({ isNewDay: joinClaim(), signal: mounted.signal });
    return () => mounted.abort();
  }, []);
}

function awaitMajorAction(key: string, signal: AbortSignal) {
  if (signal.aborted) return;
  const stop = appEvents.on(TavroInternalEvent.General.HasPerformMajorAction, () => {
    stop();
    void LocalStorage.setItem(key, 'true');
  });
  signal.addEventListener('abort', stop);
}

/** Counts today for one prompt and watches for the user's first major action, which tells at the next opening. */
export async function recordUsage(
  keys: { days: string; majorAction: string },
  { isNewDay, signal }: Opening,
) {
  let countTimesAppOpened = Number(await LocalStorage.getItem(keys.days)) || 0;
  if (await isNewDay) await LocalStorage.setItem(keys.days, String(++countTimesAppOpened));

  const hasDoneMajorAction = Boolean(await LocalStorage.getItem(keys.majorAction));
  if (!hasDoneMajorAction) awaitMajorAction(keys.majorAction, signal);
  return { hasDoneMajorAction, countTimesAppOpened };
}
