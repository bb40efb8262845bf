/*
 * Wraps React Navigation's container and reads the current route when it is ready and after each
 * state change, before the caller's own handlers run.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { navigationRef } from '#/foundation/navigation';

/** The navigation container, telling `onScreen` of each screen that comes to the front. */
export function createTrackedContainer(onScreen: (to: string, from: string | undefined) => void) {
  // Lives outside the component, so it outlasts a remount and is shared by all mounts of one
  // container.
  let current: string | undefined;
  function noteScreen() {
    const name = navigationRef.getCurrentRoute()?.name;
    // State changes within the same screen, such as new parameters, are not told. The first screen
    // has no `from`.
    if (name && name !== current) onScreen(name, current);
    current = name;
  }

  function TrackedNavigationContainer(props: ComponentProps<typeof NavigationContainer>) {
    return (
      <NavigationContainer
        {...props}
        onReady={() => {
          noteScreen();
          props.onReady?.();
        }}
        onStateChange={(state) => {
          noteScreen();
          props.onStateChange?.(state);
        }}
      />
    );
  }
  return TrackedNavigationContainer as typeof NavigationContainer;
}
