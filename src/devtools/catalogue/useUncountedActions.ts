import { useFocusEffect } from '@react-navigation/native';
import { getAnalytics } from '#/foundation/analytics';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { emptyAsyncFunction } from '../storyKit';

function stopCounting() {
  const analytics = getAnalytics();
  const track = analytics.track.bind(analytics);
  const { emit } = appEvents;
  analytics.track = emptyAsyncFunction;
  appEvents.emit = (name, ...payload) => {
    if (name !== TavroInternalEvent.General.HasPerformMajorAction) emit(name, ...payload);
  };
  return () => {
    analytics.track = track;
    appEvents.emit = emit;
  };
}

/** Playing a story's track is not the member's use of the application, which analytics and the prompts count. */
export const useUncountedActions = () => useFocusEffect(stopCounting);
