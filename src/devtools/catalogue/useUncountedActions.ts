import { useEffect } from 'react';
import { appEvents, TavroInternalEvent } from '#/foundation/events';

/** Playing a story's track is not the member's use of the application, which the prompts store and wait for. */
export function useUncountedActions() {
  useEffect(() => {
    const { emit } = appEvents;
    appEvents.emit = (name, payload) => {
      if (name !== TavroInternalEvent.General.HasPerformMajorAction) emit(name, payload);
    };
    return () => void (appEvents.emit = emit);
  }, []);
}
