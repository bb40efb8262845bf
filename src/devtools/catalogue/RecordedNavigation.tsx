import {
  NavigationContext,
  useIsFocused,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { use, useEffect, type PropsWithChildren } from 'react';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { navigationRef, ScreenName } from '#/foundation/navigation';
import { action } from '../storyKit';

/** They only show what lies at an address. */
const Viewers: unknown[] = [ScreenName.ImageViewer, ScreenName.VideoViewer];

const opensViewer = (next: Parameters<typeof navigationRef.dispatch>[0]) =>
  'payload' in next && !!next.payload && 'name' in next.payload && Viewers.includes(next.payload.name);

/** Other screens would take a story's invented item to the service, so `navigate` only shows among the actions. */
function useRecordedNavigation() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const { dispatch } = navigationRef;
    const release = () => void (navigationRef.dispatch = dispatch);
    const record = action('Navigate');
    navigationRef.dispatch = (next) => (opensViewer(next) ? dispatch(next) : record(next));
    // A push or a link is the member's own doing.
    const stopListening = appEvents.on(TavroInternalEvent.General.OpenedFromOutside, release);
    return () => {
      stopListening();
      release();
    };
  }, [isFocused]);
}

type Navigation = NavigationProp<ParamListBase>;

const withoutWayBack = (navigation: Navigation | undefined): Navigation | undefined =>
  navigation &&
  Object.assign({}, navigation, {
    goBack: action('Go back'),
    getParent: () => withoutWayBack(navigation.getParent()),
  });

/** The screens around a story are the catalogue's, which the story's own "Close" must not take away. */
export function RecordedNavigation({ children }: PropsWithChildren) {
  useRecordedNavigation();
  const navigation = withoutWayBack(use(NavigationContext));
  return <NavigationContext value={navigation}>{children}</NavigationContext>;
}
