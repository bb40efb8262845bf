/*
 * Gives the session screens one shared function that passes a room's url to openOutside.
 */
import { showFailure } from '#/designsystem';
import { isWebAddress, openOutside } from '#/foundation/web/openOutside';

function openSessionLink(url: string) {
  if (!isWebAddress(url)) showFailure();
  void openOutside(url);
}

export const useSessionLinkUrl = () => ({ openSessionLink });
