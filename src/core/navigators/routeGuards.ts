/**
 * Narrows a route by the parameter it carries, not by its name. A missing route, missing params or
 * an empty value fails the guard.
 */
type Route = { params?: object };

const hasParam =
  <Name extends string>(name: Name) =>
  <R extends Route>(route: R | undefined): route is R & { params: Record<Name, string> } =>
    Boolean((route?.params as Record<string, unknown> | undefined)?.[name]);

export const isFolderScreenTypeGuard = hasParam('folderId');
export const isAlbumScreenTypeGuard = hasParam('albumId');
