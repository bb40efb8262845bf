import type { useStudioNavigation } from './useStudioNavigation';

/**
 * For what follows a late answer: it waits for a screen that lies under another, and is dropped with one that
 * is gone. What it gives ends the wait.
 */
export function whenFocused(navigation: ReturnType<typeof useStudioNavigation>, act: () => void) {
  if (navigation.isFocused()) {
    act();
    return undefined;
  }
  const stopWaiting = navigation.addListener('focus', () => {
    stopWaiting();
    act();
  });
  return stopWaiting;
}
