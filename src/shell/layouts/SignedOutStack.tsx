import { OnboardingStack } from '#/domains/onboarding';
import { useVerifyAppOutdated } from '../prompts/useVerifyAppOutdated';

export function SignedOutStack() {
  useVerifyAppOutdated();
  return <OnboardingStack />;
}
