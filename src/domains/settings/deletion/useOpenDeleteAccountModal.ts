import { InfoFilled, MailOutlined, ProfileOutlined, modalStore, type ModalProps } from '#/designsystem';
import { ignoreSignOutFailure, useHandleSignOut } from '../signOut/useHandleSignOut';

const notice = (header: ModalProps['header'], text: string, onPress?: () => unknown): ModalProps => ({
  header,
  content: { text, maxWidth: 320 },
  footer: { submitButton: { title: 'Got it', onPress } },
});

const CheckYourEmail = notice(
  { Icon: MailOutlined, title: 'Please check your email' },
  'An email containing a temporary 24 hours deletion link has been sent to your inbox.',
);

const LinkExpired = notice(
  { Icon: InfoFilled, title: 'Link expired' },
  'This account deletion link has expired. You can resend a link from your account settings.',
);

const deletingAccount = (onGotIt: () => unknown) =>
  notice(
    { Icon: ProfileOutlined, title: 'Deleting account' },
    'Thank you for using TAVRO. Your request to delete your account has been successful, you can expect an email notification within 24 hours once the deletion process is all wrapped up.',
    onGotIt,
  );

export function useOpenDeleteAccountModal() {
  const { handleSignOut } = useHandleSignOut();

  function closeAndSignOut() {
    modalStore.close();
    handleSignOut().catch(ignoreSignOutFailure);
  }

  const modals = {
    LinkSent: CheckYourEmail,
    TokenNotValid: LinkExpired,
    Requested: deletingAccount(closeAndSignOut),
    // The account is gone, so every way out of this one signs out.
    Success: { ...deletingAccount(closeAndSignOut), onClose: closeAndSignOut },
  };
  return { openDeleteAccountModal: (kind: keyof typeof modals) => modalStore.open(modals[kind]) };
}
