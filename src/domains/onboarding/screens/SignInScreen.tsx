import { Button, View } from 'react-native';
import { EventIds, log } from '#/core/logging';
import { signIn } from '#/identity/auth/session';

const logIn = () =>
  signIn().catch((error) => log.warn('Failed to sign in', EventIds.AuthSignInFailed, error));

export const SignInScreen = () => (
  <View style={{ flex: 1, justifyContent: 'center', padding: 24 }}>
    <Button title="Log in" onPress={logIn} />
  </View>
);
