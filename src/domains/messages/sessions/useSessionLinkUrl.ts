import { addNotification } from '#/designsystem';
import { isWebAddress, openOutside } from '#/foundation/web/openOutside';

function openSessionLink(url: string) {
  if (!isWebAddress(url)) addNotification({ variant: 'danger', content: 'Oops! Something went wrong' });
  void openOutside(url);
}

export const useSessionLinkUrl = () => ({ openSessionLink });
