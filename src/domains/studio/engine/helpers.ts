import { addNotification } from '#/designsystem';
import { basenameFromPath } from '#/foundation/files';

/** The name under which the engine finds a file of its data directory. */
export const fileNameOf = (uri: string) => decodeURIComponent(basenameFromPath(uri));

export const engineFailureText = (error: unknown) =>
  error instanceof Error && error.message === 'Not supported on web'
    ? 'Use desktop app to unlock features'
    : 'Oops! Something went wrong';

/** Gives nothing when the call throws. */
export function withFailureToast<Result>(callEngine: () => Result) {
  try {
    return callEngine();
  } catch (error) {
    addNotification({ variant: 'danger', content: engineFailureText(error) });
    return undefined;
  }
}
