import { addNotification } from '#/designsystem';

export function playerDisplayError(failure: unknown) {
  const reason = failure instanceof Error && failure.message ? `: ${failure.message}` : '';
  addNotification({ variant: 'danger', content: `Failed to play audio${reason}` });
}
