// The push library runs on phones only. In a browser a tab plays the device, and the local service pushes.
import { buildInfo } from '#/platform/buildInfo';
import { clearBanners, showBanner } from './banner.web';
import type { PushClient, PushNotification } from './types';

type Delivery = PushNotification & { startsApp?: boolean };

const UserKey = 'Push_UserId';
const StartUpTapKey = 'Push_StartUpTap';
const RetryMs = 1000;
const { browserPushUrl } = buildInfo.deployment.shared;

let stream: WebSocket | undefined;
let getAccessToken: Parameters<PushClient['initialize']>[1] = async () => '';
let foregroundListener: Parameters<PushClient['onForeground']>[0] = (_, show) => show();
let tapListener: Parameters<PushClient['onTap']>[0] = () => {};

function tap({ startsApp, ...notification }: Delivery) {
  if (!startsApp) return tapListener(notification);
  sessionStorage.setItem(StartUpTapKey, JSON.stringify(notification));
  location.assign('/');
}

function listen() {
  stream?.close();
  stream = undefined;
  if (!sessionStorage.getItem(UserKey)) return;
  const own = new WebSocket(`${browserPushUrl.replace(/^http/, 'ws')}/stream`);
  stream = own;
  const retry = () => own === stream && listen();
  own.onopen = () =>
    getAccessToken().then(
      (token) => own.send(token),
      () => own.close(),
    );
  own.onmessage = ({ data }: MessageEvent<string>) => {
    if (own !== stream) return;
    const delivery = JSON.parse(data) as Delivery;
    foregroundListener(delivery, () => showBanner(delivery, () => tap(delivery)));
  };
  own.onclose = () => setTimeout(retry, RetryMs);
}

const tell = (call: object) =>
  fetch(`${browserPushUrl}/calls`, { method: 'POST', body: JSON.stringify(call) });

export const pushClient: PushClient = {
  initialize(_, getToken) {
    getAccessToken = getToken;
    listen();
  },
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
