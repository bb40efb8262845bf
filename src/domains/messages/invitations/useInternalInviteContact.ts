/*
 * Keeps the invitation message for one address and sends it through one of two mutations,
 * depending on what was picked. The inner send function chooses the mutation, and runMutation
 * wraps it with the toasts, the refusals and the log entry. The caller's onSent follows only when
 * that reports success.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { readImportedAssets } from '#/core/pickedAssets';
import { EventIds } from '#/foundation/logging';
import { Mask } from '#/foundation/secrets';
import { runMutation, useIsMutationRunning } from '#/identity';
import { useCaptchaToken } from '../captcha/RecaptchaV3Provider';
import { DefaultInviteMessage } from '../connectionRequest/DefaultInviteMessage';
import { InviteByEmailsMutation, ShareAssetByEmailMutation } from './invitations.generated';

/**
 * Refusals with a wording of their own, handed to runMutation beside the general failure toast.
 */
const Refusals = {
  NetworkAlreadyConnected: {
    toast: 'This user has already been invited to connect or is already part of your network',
  },
  NetworkDailyInvitesLimit: { toast: 'You have reached the daily limit of invitations. Try again later.' },
  NetworkSelfInvite: { toast: 'You can not invite yourself' },
};

/** Invites one address by e-mail. With exactly one picked track, the mail shares that track instead. */
export function useInternalInviteContact({ onSent, email }: { onSent: () => void; email: string }) {
  const client = useApolloClient();
  const executeRecaptcha = useCaptchaToken();
  const [message, setMessage] = useState(DefaultInviteMessage);
  // runMutation and useIsMutationRunning must get the same key, or isInProgress would not follow
  // this send.
  const key = `inviteContact:${email}`;

  async function send() {
    // Read before the wait for the captcha, so a change of selection during that wait doesn't
    // alter what is sent.
    const { importedAssets, dropSent } = readImportedAssets();
    // With two picked tracks this is undefined, just as with none: a plain invitation goes out and
    // the selection isn't dropped.
    const asset = importedAssets.length === 1 ? importedAssets[0] : undefined;
    const [emails, token] = [[email], await executeRecaptcha()];
    if (!asset)
      return client.mutate({
        mutation: InviteByEmailsMutation,
        variables: { emails, message, gRecaptchaResponse: token },
      });

    // The captcha token has another field name here than in the plain invitation.
    const shareInput = {
      emails,
      message,
      googleRecaptchaResponse: token,
      assetId: asset.id,
      assetName: asset.name,
      canDownload: true,
    };
    // The picked track is dropped only once the mutation has resolved, so a failed attempt can be
    // repeated with it.
    return client.mutate({ mutation: ShareAssetByEmailMutation, variables: { shareInput } }).then(dropSent);
  }

  async function handleSendMessage() {
    const isSent = await runMutation({
      key,
      run: send,
      successToast: 'Email request successfully sent',
      refusals: Refusals,
      failure: {
        toast: 'Could not send email request. Try again.',
        log: {
          message: 'Failed to invite by email',
          eventId: EventIds.EmailInviteError,
          extraInfos: { email: Mask, message: Mask },
        },
      },
    });
    if (isSent) onSent();
  }

  return { message, setMessage, handleSendMessage, isInProgress: useIsMutationRunning(key) };
}
