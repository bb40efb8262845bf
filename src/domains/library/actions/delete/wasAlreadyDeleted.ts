import { getErrorType } from '#/identity';
import { ErrorType } from '#/identity/schema.generated';

const Gone: (string | undefined)[] = [ErrorType.AssetDeleted, ErrorType.FolderNotFound];

/** Another device may have been quicker. The user then has what they asked for, and the row must go. */
export async function wasAlreadyDeleted(deletion: Promise<unknown>) {
  try {
    await deletion;
    return false;
  } catch (error) {
    if (Gone.includes(getErrorType(error))) return true;
    throw error;
  }
}
