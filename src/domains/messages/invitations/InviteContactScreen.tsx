/*
 * Shows one contact with a message field and sends that contact an invitation by e-mail. The outer
 * component supplies the captcha provider, and the inner one holds the form and the sending hook.
 * Once the invitation is sent, the screen goes back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Avatar, spacing, Text } from '#/designsystem';
import type { ParamsOf, ScreenName, ScreenProps } from '#/foundation/navigation';
import { RecaptchaV3Provider } from '../captcha/RecaptchaV3Provider';
import { CommentInputField } from '../composer/CommentInputField';
import { useLeaveScreen } from '../newMessage/useLeaveScreen';
import { useInternalInviteContact } from './useInternalInviteContact';

/**
 * The form is a component of its own because a hook sees only the providers above the component
 * that calls it, and the sending hook needs a captcha token.
 */
export function InviteContactScreen({ route }: ScreenProps<typeof ScreenName.InviteContact>) {
  return (
    <RecaptchaV3Provider>
      <InviteContact {...route.params} />
    </RecaptchaV3Provider>
  );
}

function InviteContact({ name, email, avatarUrl }: ParamsOf<typeof ScreenName.InviteContact>) {
  const leave = useLeaveScreen();
  // The hook owns the message, which starts as the default text. Emptying the field disables the
  // send button. onSent runs after a success only, so a failure leaves the screen and the text in
  // place.
  const { message, setMessage, handleSendMessage, isInProgress } = useInternalInviteContact({
    email,
    onSent: () => leave((navigation) => navigation.goBack()),
  });

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contact}>
        <Avatar name={name} avatarUrl={avatarUrl} size={spacing.mg} isRound />
        <Text size="lg" style={styles.name}>
          {name}
        </Text>
        <Text contrast="low" style={styles.email}>
          {email}
        </Text>
      </ScrollView>
      <CommentInputField
        commentPlaceholder="Invitation message"
        commentValue={message}
        onChangeText={setMessage}
        onPressSendMessage={handleSendMessage}
        isSendButtonDisabled={!message}
        isLoading={isInProgress}
        shouldAutoFocus
      />
    </SafeAreaView>
  );
}

/**
 * With flexGrow the contact is centred in the free space, yet can still scroll when it is taller
 * than that.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contact: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.md },
  name: { maxWidth: '100%', marginTop: spacing.md, textAlign: 'center' },
  email: { maxWidth: '100%', textAlign: 'center' },
});
