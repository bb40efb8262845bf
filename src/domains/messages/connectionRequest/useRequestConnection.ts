/*
 * Sends a connection request and, if asked to, shares the picked library tracks in the channel
 * that comes back. The steps in send have a fixed order, since sharing needs the channel id that
 * the first mutation returns. requestConnection wraps them with a busy flag in chatStore, a toast
 * and a log entry.
 */
import { useApolloClient } from '@apollo/client/react';
import { readImportedAssets, type ImportedAsset } from '#/core/pickedAssets';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { Mask } from '#/foundation/secrets';
import { getUserSignal } from '#/foundation/store';
import { useAuth } from '#/identity';
import { useCaptchaToken } from '../captcha/RecaptchaV3Provider';
import { chatStore } from '../openChannel';
import { RequestConnectionMutation, ShareInChannelMutation } from './connectionRequest.generated';

type Request = {
  userId: string;
  message?: string;
  /** The picked library tracks follow the request into its channel. */
  withAttachments?: boolean;
};

const toChatAsset = ({ id }: ImportedAsset) => ({ assetId: id, assetSource: 'Library' as const });

/** Needs a `RecaptchaV3Provider` above it. */
export function useRequestConnection() {
  const client = useApolloClient();
  const executeRecaptcha = useCaptchaToken();
  const ownName = useAuth().userProfile?.name ?? '';

  async function send({ userId, message, withAttachments }: Request) {
    // Read before the first await, so the tracks are those picked at the moment of the call.
    const { importedAssets, dropSent } = readImportedAssets();
    const chatAssets = withAttachments ? importedAssets.map(toChatAsset) : [];
    // An empty message is accepted only along with tracks. Because send is async, this throw
    // becomes a rejection that requestConnection reports like the others.
    if (!message && chatAssets.length === 0) throw new Error('Missing message to request invitation');
    const text = message || `${ownName} wants to share a track with you`;

    const variables = { userId, message: text, gRecaptchaResponse: await executeRecaptcha() };
    const { data } = await client.mutate({ mutation: RequestConnectionMutation, variables });
    const channelId = data?.requestConnection;
    if (!channelId) throw new Error('Channel was not created');

    if (chatAssets.length > 0) {
      await client.mutate({ mutation: ShareInChannelMutation, variables: { channelId, chatAssets } });
      // Comes last: if the share fails, this line isn't reached and the picks aren't dropped.
      dropSent();
    }
    return { channelId };
  }

  /** Tells of its failure, and then rejects. */
  function requestConnection(request: Request) {
    // Taken before sending, so a failure that arrives after this signal has aborted is logged
    // without a toast.
    const member = getUserSignal();
    chatStore.setIsRequestingConnection(true);
    return send(request)
      .catch((error: unknown) => {
        if (!member.aborted) showFailure('Failed to request connection');
        log.error('Failed to request connection', EventIds.RequestConnectionFailed, error, {
          userId: request.userId,
          message: Mask,
        });
        throw error;
      })
      .finally(() => chatStore.setIsRequestingConnection(false));
  }

  return { requestConnection };
}
