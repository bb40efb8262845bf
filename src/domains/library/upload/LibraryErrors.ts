/*
 * Provides the error helper and problem type by which uploads recognise a reached quota.
 */
import { BaseApolloErrorsHelper, problemType } from '#/identity';

export const LibraryHandledErrorType = { QuotaReached: problemType('QuotaReached') } as const;

class LibraryApolloErrorsHelper extends BaseApolloErrorsHelper {}

export const LibraryErrors = new LibraryApolloErrorsHelper();
