import type { ApolloClient } from '@apollo/client';
import { AssetType } from '#/identity/schema.generated';
import { getCurrentPlace } from '../currentPlace';
import { ItemParentsQuery } from '../itemParents.generated';

type Place = { folderId?: string; albumId?: string };

/**
 * A search, a filter and the player show items that lie elsewhere than on the screen. So the service is asked
 * while the user reads the question, and what this gives tells the best answer there is by then.
 */
export function locateItem(client: ApolloClient, assetId: string) {
  let place: Place = getCurrentPlace();
  client.query({ query: ItemParentsQuery, variables: { assetId }, fetchPolicy: 'no-cache' }).then(
    ({ data }) => {
      const parent = data?.assetById?.parents?.at(-1);
      place = parent?.type === AssetType.Album ? { albumId: parent.id } : { folderId: parent?.id };
    },
    // The client has logged the failure, and the screen's folder is the likeliest.
    () => undefined,
  );
  return () => place;
}
