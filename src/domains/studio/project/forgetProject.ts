import type { ApolloClient } from '@apollo/client';
import { showFailure } from '#/designsystem';
import { forgetAssetGroup } from '#/foundation/assets';
import { settled } from '#/foundation/async';
import { getErrorType } from '#/identity';
import { ErrorType } from '#/identity/schema.generated';
import { removeLibraryRow } from './libraryRow';
import { StudioProjectsQuery } from './project.generated';

export const saysDeleted = (error: unknown) => getErrorType(error) === ErrorType.AssetDeleted;

/** Removes a deleted project from the lists, and what this device holds of it. */
export function forgetProject(client: ApolloClient, id: string) {
  removeLibraryRow(client.cache, id);
  // The client logs a failure, and the list asks again when it is next shown.
  void settled(client.query({ query: StudioProjectsQuery, fetchPolicy: 'network-only' }));
  return forgetAssetGroup(id);
}

/** A project that another device has deleted takes no more changes: that is told, and counts as done. */
export async function tellIfDeleted(client: ApolloClient, id: string, change: Promise<unknown>) {
  try {
    await change;
  } catch (error) {
    if (!saysDeleted(error)) throw error;
    showFailure('This project was deleted');
    void forgetProject(client, id);
  }
}
