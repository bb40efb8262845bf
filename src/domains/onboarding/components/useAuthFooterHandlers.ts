/*
 * Supplies the authentication buttons with handlers and loading flags. Log in and sign up both run
 * signIn through useAttempt, which turns a failure into a toast and the value false. The footer's
 * handlers pass that promise on to trackSuccess, which reports the click only when the attempt
 * succeeded.
 */
import { showFailure, useBusyAction } from '#/designsystem';
import {
  AnalyticsApplication,
  CtaGoal,
  CtaType,
  InteractionSource,
  getAnalytics,
} from '#/foundation/analytics';
import { useAuth, type LoginOptions } from '#/identity';

/**
 * Every call has its own busy state, so logging in does not mark sign up as loading.
 */
function useAttempt(failureToast: string) {
  const { signIn } = useAuth();
  const [isLoading, whileLoading] = useBusyAction();
  const attempt = (options?: LoginOptions) =>
    whileLoading(() => signIn(options)).catch(() => {
      // Because the rejection ends here, callers can await the attempt without catching.
      showFailure(failureToast);
      return false;
    });
  return [isLoading, attempt] as const;
}

export function useSignIn() {
  const [isSignInLoading, attempt] = useAttempt('Oops! Log in failed. Please try again.');
  return { isSignInLoading, handleSignIn: () => attempt() };
}

export function useSignUp() {
  const [isSignUpLoading, attempt] = useAttempt('Oops! Sign up failed. Please try again.');
  return {
    isSignUpLoading,
    // The caller's options are spread last, so they can override isSignup.
    handleSignUp: (options?: LoginOptions) => attempt({ isSignup: true, ...options }),
  };
}

/** Only afterwards, so that the event belongs to the identified user. */
async function trackSuccess(attempt: Promise<boolean>, ctaGoal: CtaGoal) {
  // Also covers a signIn that resolves to false without throwing: no event, and no toast either.
  if (!(await attempt)) return;
  void getAnalytics().trackCTAClicked(
    { ctaGoal, ctaType: CtaType.Button, interactionSource: InteractionSource.AuthenticationScreen },
    AnalyticsApplication.Account,
  );
}

export function useAuthFooterHandlers() {
  const { isSignInLoading, handleSignIn } = useSignIn();
  const { isSignUpLoading, handleSignUp } = useSignUp();
  return {
    isSignInLoading,
    isSignUpLoading,
    // The attempt starts at once, while the argument is evaluated; tracking merely waits for it.
    doSignIn: () => trackSuccess(handleSignIn(), CtaGoal.LogIn),
    doSignUp: () => trackSuccess(handleSignUp(), CtaGoal.SignUp),
  };
}
