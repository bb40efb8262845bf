/*
 * Invites all the picked users to a project in one mutation, with a captcha token requested for
 * each attempt. Failure toasts are arranged here, so the caller needs only the result to decide
 * whether to leave.
 */
import { useApolloClient } from '@apollo/client/react';
import { useId } from 'react';
import { showFailure } from '#/designsystem';
import { runMutation, useIsMutationRunning } from '#/identity';
import { useRecaptchaV3 } from '../captcha/RecaptchaV3Provider';
import { MemberRole } from '../constants';
import { InviteProjectMembersMutation } from './invitations.generated';

type Invitation = {
  projectId: string;
  selectedUsers: readonly { userId?: string; name: string }[];
  message: string;
};

export function useInviteProjectMembers() {
  const client = useApolloClient();
  const { executeRecaptcha } = useRecaptchaV3();
  // useId gives each mounted instance its own key, so one screen's invitation doesn't show as
  // progress on another.
  const key = `inviteProjectMembers:${useId()}`;

  /** True when the invitations are out. */
  async function handleInviteToProject({ projectId, selectedUsers, message }: Invitation) {
    // Checked before runMutation, so nothing is sent without a captcha.
    if (!executeRecaptcha) {
      showFailure('Google recaptcha is not available');
      return false;
    }
    // An entry without a userId carries its e-mail address in name.
    const members = selectedUsers.map(({ userId, name }) => (userId ? { userId } : { email: name }));
    return runMutation({
      key,
      async run() {
        // Requested inside run, so a captcha error takes the same path as a failed mutation.
        const googleRecaptchaResponse = await executeRecaptcha();
        const invite = {
          projectId,
          role: MemberRole.Collaborator,
          members,
          message,
          googleRecaptchaResponse,
        };
        await client.mutate({ mutation: InviteProjectMembersMutation, variables: { invite } });
      },
      failure: { toast: 'Oops! Something went wrong!' },
    });
  }

  return { handleInviteToProject, isInProgress: useIsMutationRunning(key) };
}
