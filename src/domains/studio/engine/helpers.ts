import { GeneralFailure, showFailure } from '#/designsystem';
import { basenameFromPath } from '#/foundation/files';

/** The name under which the engine finds a file of its data directory. */
export const fileNameOf = (uri: string) => decodeURIComponent(basenameFromPath(uri));

export const engineFailureText = (error: unknown) =>
  error instanceof Error && error.message === 'Not supported on web'
    ? 'Use desktop app to unlock features'
    : GeneralFailure;

/** Gives nothing when the call throws. */
export function withFailureToast<Result>(callEngine: () => Result) {
  try {
    return callEngine();
  } catch (error) {
    showFailure(engineFailureText(error));
    return undefined;
  }
}
