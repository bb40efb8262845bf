import { Updates } from '#/platform/updates';

/**
 * For the screen that stands in for a crashed application. It starts at the home tabs, since the address may lead
 * to what has crashed. If the reload fails, its button simply stays.
 */
export function reloadAppAsync() {
  Updates.reload('/').catch(() => undefined);
}
