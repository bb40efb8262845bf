import { delayPromise } from '#/foundation/async';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { EventIds, log } from '#/foundation/logging';
import { navigate, navigationRef, type ScreenName } from '#/foundation/navigation';
import { isWebAddress } from '#/foundation/web/openOutside';
import { openURL } from '#/platform/links';
import { destinationOf, type PushData } from './destinations';

const ReadyCheckMs = 500;

/** A tap that starts the application arrives long before there is anything to navigate. */
async function safeNavigate(screen: ScreenName, params: object) {
  while (!navigationRef.isReady()) await delayPromise(ReadyCheckMs);
  appEvents.emit(TavroInternalEvent.General.OpenedFromOutside);
  navigate(screen, params as never);
}

async function openWebAddress(url: unknown) {
  if (!isWebAddress(url)) throw new Error('A session needs a web address');
  await openURL(url);
}

export function handlePushNotificationData(data: PushData): Promise<void> {
  log.info('Received push notification', EventIds.PushNotificationReceived, data);
  const destination = destinationOf(data);
  if (!destination) {
    // As a text: the logger takes a number in the place of the error for a wrong call.
    log.warn('Unknown push notification data kind', EventIds.PushNotificationUnknownKind, String(data.kind));
    return Promise.reject(`Unknown push notification data kind "${data.kind}"`);
  }
  if ('outsideUrl' in destination) return openWebAddress(destination.outsideUrl);
  return safeNavigate(destination.screen, destination.params);
}
