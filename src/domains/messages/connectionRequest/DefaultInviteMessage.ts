/*
 * Builds the invitation text once, on load, around the configured web address.
 */
import { Config } from '#/foundation/config';

export const DefaultInviteMessage =
  'Hey, I’m using TAVRO to share music I’m working on. It’s the best way for musicians to collaborate! ' +
  `Download it here free: ${Config.webappUrl}/en/mobile-app/`;
