/*
 * Takes the user from a project link to the project's chat channel, joining the project first when
 * the link carries a token. The function below does the requests and resolves to the channel's id.
 * Transit runs it, then opens that channel or deals with the error it threw.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { addNotification } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import type { ParamsOf, ScreenName, ScreenProps } from '#/foundation/navigation';
import {
  AcceptProjectEmailInvitationMutation,
  AcceptProjectLinkInvitationMutation,
  ProjectChannelIdQuery,
} from './invitations.generated';
import { Transit } from './Transit';

type Invitation = ParamsOf<typeof ScreenName.RedirectProjectToChannel>;

/**
 * Has three ways through: a public token accepts a link invitation, a private token accepts an
 * e-mail invitation, and without a token only the channel is looked up.
 */
async function followInvitation(client: ApolloClient, { projectId, publicToken, privateToken }: Invitation) {
  if (!projectId) throw new Error('Missing projectId');
  // The public token wins when both are present. An empty one falls through to the private token,
  // which ?? would not allow.
  const token = publicToken || privateToken;
  if (token) {
    const variables = { projectId, token };
    // The cache would keep the token, as a part of the field's name.
    const request = { variables, fetchPolicy: 'no-cache' } as const;
    // Awaited, so that the channel is looked up only after the join. A rejection here skips both
    // the notification and the lookup.
    if (publicToken) await client.mutate({ ...request, mutation: AcceptProjectLinkInvitationMutation });
    else await client.mutate({ ...request, mutation: AcceptProjectEmailInvitationMutation });
    addNotification({ variant: 'success', content: 'You joined this channel' });
  }
  const { data } = await client.query({
    query: ProjectChannelIdQuery,
    variables: { projectId },
    fetchPolicy: 'no-cache',
  });
  // A project without a channel counts as a failure, since there is nowhere to lead the user.
  if (!data?.projectById?.chatChannelId) throw new Error('No project chat channel ID');
  return data.projectById.chatChannelId;
}

export function RedirectProjectToChannelScreen({
  route,
}: ScreenProps<typeof ScreenName.RedirectProjectToChannel>) {
  const client = useApolloClient();
  // Of the route's parameters, only this id goes into the log's extra data; the tokens are left
  // out.
  const { projectId } = route.params;
  return (
    <Transit
      // A second link comes to the screen that is open already.
      key={projectId}
      text="Connecting you with your channel..."
      follow={() => followInvitation(client, route.params)}
      failureToast="Sorry, an error occurred while redirecting"
      logFailure={(error) =>
        log.error(
          'Error redirecting project to channel',
          EventIds.RedirectProjectToChannelRequestError,
          error,
          { projectId },
        )
      }
    />
  );
}
