/*
 * Copies a track from a chat into the user's library and reports the outcome. The hook only binds
 * the Apollo client; the work is done in `addToLibrary`, which runs the mutation, notifies on
 * success and then closes the action sheet.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { addNotification, BottomSheetKeys, dismissBottomSheet, watchPlace } from '#/designsystem';
import { libraryQueriesToRefetch } from '#/domains/library';
import { EventIds } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { runMutation } from '#/identity';
import { AssetImportSource } from '#/identity/schema.generated';
import { ImportAssetsMutation } from './assetViewer.generated';

const openLibrary = () => navigate(ScreenName.Home, { screen: ScreenName.Library });

type SharedAsset = { assetId: string; channelId: string };

async function addToLibrary(client: ApolloClient, asset: SharedAsset) {
  const { assetId } = asset;
  // Taken before the wait, so that it can be compared with where the user is once the mutation has
  // ended.
  const isStillHere = watchPlace();
  // The key holds the asset's id, so imports of different files don't share one.
  const isAdded = await runMutation({
    key: `importAsset:${assetId}`,
    run: () =>
      client.mutate({
        mutation: ImportAssetsMutation,
        variables: { input: { assets: [{ ...asset, source: AssetImportSource.Projects }] } },
        refetchQueries: libraryQueriesToRefetch,
      }),
    failure: {
      toast: 'An error occurred while adding the file to your library.',
      log: {
        message: 'Error while adding asset to library',
        eventId: EventIds.AddToLibraryFailed,
        extraInfos: { assetId },
      },
    },
  });
  // Only success is announced here; the failure's toast is passed to `runMutation` above.
  if (isAdded)
    addNotification({ variant: 'success', content: 'File added to your library.', onPress: openLibrary });
  // Runs after a failure too. If the user has moved on meanwhile, a sheet that is open by then is
  // left alone.
  if (isStillHere()) await dismissBottomSheet(BottomSheetKeys.ACTIONS);
}

export function useAddAssetToLibrary() {
  const client = useApolloClient();
  // A new function on each render, so it shouldn't serve as an effect's dependency.
  return { addAssetToLibrary: (asset: SharedAsset) => addToLibrary(client, asset) };
}
