import { Config } from '#/foundation/config';

/** A picture that the local service draws; each name gives another one. */
export const placeholderPicture = (name: string) =>
  new URL(`/pictures/channels/${name}.svg`, Config.apiUrl).href;
