import { Config } from '#/foundation/config';

/** A picture that the local service draws; each name gives another one. */
export const placeholderPicture = (name: string) =>
  new URL(`/pictures/channels/${name}.svg`, Config.apiUrl).href;

/** The same for a release's cover. */
export const placeholderCover = (name: string) => new URL(`/covers/${name}.svg`, Config.webappUrl).href;

export const placeholderPortrait = (name: string) =>
  new URL(`/pictures/members/${name}.svg`, Config.apiUrl).href;
