import { showFailure } from '#/designsystem';

export function playerDisplayError(failure: unknown) {
  const reason = failure instanceof Error && failure.message ? `: ${failure.message}` : '';
  showFailure(`Failed to play audio${reason}`);
}
