import { firstScreen } from '#/platform/firstScreen';

/** Neither the client's code nor its requests may compete with the first screen. */
export const loadChatCode = () => firstScreen.whenDrawn().then(() => import('./connectChatUser'));
