import { DEV_SwitchEnvFloatingButton } from '#/devtools/routes';
import { OnboardingStack } from '#/domains/onboarding';
import { useHoldDeletionLink } from '../links/heldDeletionLink';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

export function SignedOutStack() {
  useVerifyAppOutdated();
  useHoldDeletionLink();
  return <OnboardingStack FloatingButton={DEV_SwitchEnvFloatingButton} />;
}
