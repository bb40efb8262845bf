import { Updates } from '#/platform/updates';

/** For the screen that stands in for a crashed application. If the reload fails, its button simply stays. */
export function reloadAppAsync() {
  Updates.reload().catch(() => undefined);
}
