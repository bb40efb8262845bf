import type { ApolloCache } from '@apollo/client';
import { forgetAssetGroup } from '#/foundation/assets';
import { getErrorType } from '#/identity';
import { ErrorType } from '#/identity/schema.generated';
import { removeLibraryRow } from './libraryRow';

export const saysDeleted = (error: unknown) => getErrorType(error) === ErrorType.AssetDeleted;

/** Removes what this device holds of a deleted project. */
export function forgetProject(cache: ApolloCache, id: string) {
  removeLibraryRow(cache, id);
  return forgetAssetGroup(id);
}
