import type { ApolloClient } from '@apollo/client';
import { playerReset, playerStore } from '#/core/player';
import { discardsStore } from '#/domains/library/pending/useDiscardPendingItems';
import { connectionStore } from '#/domains/messages/connection/connectionStore';
import { getUserSignal, userStores, type Store } from '#/foundation/store';
import {
  accountInformationVariables,
  GetAccountInformationDefinition,
  keepAccountInformation,
} from '#/identity';
import { mutationsStore } from '#/identity/graphql/runMutation';

/** They follow work that goes on under the catalogue. Put back, they would wait for ever for what has ended. */
const followRealWork: Store<object>[] = [connectionStore, mutationsStore, discardsStore, playerStore];

/** Stories write their own account over the member's, which may have arrived only after the catalogue opened. */
function restoreAccount(client: ApolloClient) {
  const account = client.readQuery({
    query: GetAccountInformationDefinition,
    variables: accountInformationVariables,
  });
  if (account) keepAccountInformation(account);
}

/** Gives the function that puts the member's stores back as they are now. It leaves the next member's alone. */
export function rememberApplication(client: ApolloClient) {
  const signal = getUserSignal();
  const { queueId } = playerStore.getState();
  const states = new Map([...userStores].map((store) => [store, store.getState()]));
  return () => {
    if (signal.aborted) return;
    for (const store of userStores) {
      const state = states.get(store);
      if (store.getState() === state || followRealWork.includes(store)) continue;
      store.reset();
      if (state) store.set('restore', state);
    }
    restoreAccount(client);
    // The member's own music plays on, unless a story has taken the player.
    if (queueId === undefined || playerStore.getState().queueId !== queueId) void playerReset();
  };
}
