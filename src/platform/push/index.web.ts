// The push library runs on phones only. In a browser a tab plays the device, and the local service pushes.
import { buildInfo } from '#/platform/buildInfo';
import { clearBanners, showBanner } from './banner.web';
import type { PushClient, PushNotification } from './types';

type Delivery = PushNotification & { startsApp?: boolean };

const UserKey = 'Push_UserId';
const StartUpTapKey = 'Push_StartUpTap';
const { browserPushUrl } = buildInfo.deployment.shared;

let stream: EventSource | undefined;
let foregroundListener: Parameters<PushClient['onForeground']>[0] = (_, show) => show();
let tapListener: Parameters<PushClient['onTap']>[0] = () => {};

function tap({ startsApp, ...notification }: Delivery) {
  if (!startsApp) return tapListener(notification);
  sessionStorage.setItem(StartUpTapKey, JSON.stringify(notification));
  location.assign('/');
}

function listen() {
  stream?.close();
  const userId = sessionStorage.getItem(UserKey);
  if (!userId) return;
  stream = new EventSource(`${browserPushUrl}/stream?userId=${encodeURIComponent(userId)}`);
  stream.onmessage = ({ data }: MessageEvent<string>) => {
    const delivery = JSON.parse(data) as Delivery;
    foregroundListener(delivery, () => showBanner(delivery, () => tap(delivery)));
  };
}

const tell = (call: object) =>
  fetch(`${browserPushUrl}/calls`, { method: 'POST', body: JSON.stringify(call) });

export const pushClient: PushClient = {
  initialize: listen,
  onForeground: (listener) => void (foregroundListener = listener),
  onTap(listener) {
    tapListener = listener;
    const startUpTap = sessionStorage.getItem(StartUpTapKey);
    sessionStorage.removeItem(StartUpTapKey);
    if (startUpTap) listener(JSON.parse(startUpTap) as PushNotification);
  },
  requestPermission: async (fallbackToSettings) =>
    (await tell({ name: 'requestPermission', fallbackToSettings })).ok,
  login(userId) {
    sessionStorage.setItem(UserKey, userId);
    listen();
  },
  logout() {
    sessionStorage.removeItem(UserKey);
    clearBanners();
    listen();
  },
  addTrigger: (key, value) => void tell({ name: 'addTrigger', key, value }).catch(console.warn),
  getPushUserId: async () => sessionStorage.getItem(UserKey),
};
