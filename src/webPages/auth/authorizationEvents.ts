/*
 * Turns a device authorization's start or cancel event into a promise, paired with the function
 * that stops listening. If that is called before the event, the promise stays pending.
 */
import { addTavroEventListener, TavroEventType } from '../eventBus';

function subscribeTo<Kind extends TavroEventType>(kind: Kind) {
  let unsubscribe = () => {};
  const promise = new Promise<Kind>((resolve) => {
    unsubscribe = addTavroEventListener(kind, () => resolve(kind));
  });
  return { promise, unsubscribe };
}

export const subscribeToAuthorizationStart = () => subscribeTo(TavroEventType.DeviceAuthorizationStart);

export const subscribeToAuthorizationCancel = () => subscribeTo(TavroEventType.DeviceAuthorizationCancel);
