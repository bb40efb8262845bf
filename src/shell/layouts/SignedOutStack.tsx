import { DEV_SwitchEnvFloatingButton } from '#/devtools/environment';
import { OnboardingStack } from '#/domains/onboarding';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

export function SignedOutStack() {
  useVerifyAppOutdated();
  return <OnboardingStack FloatingButton={DEV_SwitchEnvFloatingButton} />;
}
