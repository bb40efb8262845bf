import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { hardwareBack } from '#/platform/hardwareBack';
import { currentRouteKey } from './routeAddress';

/**
 * For what lies over a screen: a notification, a link or the browser's back button takes that screen away.
 * Gives the function that stops listening.
 */
export function onScreenReplaced(listener: () => void) {
  // The history also steps when the application goes back by itself, but then the screen has changed already.
  function tellIfScreenChanges() {
    const before = currentRouteKey();
    setTimeout(() => currentRouteKey() !== before && listener());
  }
  const stops = [
    appEvents.on(TavroInternalEvent.General.OpenedFromOutside, listener),
    hardwareBack.onHistoryStep(tellIfScreenChanges),
  ];
  return () => stops.forEach((stop) => stop());
}
