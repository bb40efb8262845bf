/*
 * Leads from an invitation to the chat channel shared with another user, accepting the connection
 * request on the way unless the route forbids it. The function below makes the requests and gives
 * the channel's id, while Transit starts it and handles the way out.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { addNotification } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { sendAcceptance } from '../connectionRequest/useRespondToInvitation';
import { UserChannelIdQuery } from './invitations.generated';
import { Transit } from './Transit';

async function followRequest(client: ApolloClient, userId: string | undefined, accepts: boolean) {
  if (!userId) throw new Error('Missing userId');
  // Must finish before the channel is looked up; a rejection ends the function here.
  if (accepts) await sendAcceptance(client, userId);
  // A remembered "no channel" would spoil a later invitation.
  const { data } = await client.query({
    query: UserChannelIdQuery,
    variables: { userId },
    fetchPolicy: 'no-cache',
  });
  if (!data?.usersChatChannelId) throw new Error('No user chat channel ID');
  // Held back until the channel is known, so a failed lookup isn't preceded by a success message.
  if (accepts) addNotification({ variant: 'success', content: 'Connection request accepted' });
  return data.usersChatChannelId;
}

export function UserAcceptInvitationScreen({ route }: ScreenProps<typeof ScreenName.UserAcceptInvitation>) {
  const client = useApolloClient();
  // The route may have no parameters; the missing userId then makes followRequest throw. The flag
  // is part of the key below: user 7 gives "7 true" when accepting and "7 false" when not, so each
  // kind of link gets a run of its own.
  const { userId, doNotAutoAccept } = route.params ?? {};
  return (
    <Transit
      // A second link comes to the screen that is open already.
      key={`${userId} ${!doNotAutoAccept}`}
      text={doNotAutoAccept ? 'Redirecting you to the user channel...' : 'Accepting the invitation...'}
      follow={() => followRequest(client, userId, !doNotAutoAccept)}
      failureToast="Sorry, an error occurred accepting your connect request"
      logFailure={(error) =>
        log.error('Error accepting invitation from email', EventIds.AcceptConnectRequestError, error, {
          userId,
        })
      }
    />
  );
}
