/*
 * Shows the log in and sign up buttons below a line of text, with handlers and loading flags from
 * useAuthFooterHandlers. While either attempt runs both buttons are disabled, so a second cannot
 * be started beside it, but only the pressed one shows as loading.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Text, getTextColor, isLargeScreen, palette, spacing } from '#/designsystem';
import { useAuthFooterHandlers } from './useAuthFooterHandlers';

export function AuthFooter() {
  const { doSignIn, doSignUp, isSignInLoading, isSignUpLoading } = useAuthFooterHandlers();
  // The inset is added to both height and bottom padding, so the content keeps its 120. A system
  // inset of 34 gives 24 and a footer 144 high; insets up to 10 add nothing.
  const inset = Math.max(useSafeAreaInsets().bottom - 10, 0);
  // The const assertion keeps each variant a literal type rather than a plain string. Titles
  // double as React keys and must differ.
  const buttons = [
    { title: 'Log in', variant: 'for-onboarding', onPress: doSignIn, isLoading: isSignInLoading },
    { title: 'Sign up', variant: 'secondary', onPress: doSignUp, isLoading: isSignUpLoading },
  ] as const;

  return (
    <View style={[styles.footer, { height: 120 + inset, paddingBottom: inset }]}>
      <Text contrast="low" style={styles.text}>
        Log in or sign up for free to access the app.
      </Text>
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Button
            key={button.title}
            {...button}
            isRounded
            isDisabled={isSignInLoading || isSignUpLoading}
            loadingIndicatorStrokeColor={getTextColor(button)}
            style={styles.button}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    justifyContent: 'center',
    gap: spacing.sm,
    borderTopLeftRadius: spacing.xl,
    borderTopRightRadius: spacing.xl,
    backgroundColor: palette.neutral[800],
  },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: spacing.md },
  button: { minWidth: isLargeScreen ? '25%' : '42%', minHeight: 44 },
});
