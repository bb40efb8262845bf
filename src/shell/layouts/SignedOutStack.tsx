/*
 * Shows onboarding while nobody is signed in, and marks that a mailed link has to wait for the
 * signed-in stack.
 */
import { DEV_SwitchEnvFloatingButton } from '#/devtools/routes';
import { OnboardingStack } from '#/domains/onboarding';
import { useHoldLink } from '../links/heldLink';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

export function SignedOutStack() {
  useVerifyAppOutdated();
  useHoldLink();
  return <OnboardingStack FloatingButton={DEV_SwitchEnvFloatingButton} />;
}
