import { createContext, use, useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react';
import { Config } from '#/foundation/config';
import { Captcha } from '#/platform/captcha';
import { createVerifier } from './verifier';

export const RecaptchaV3Context = createContext<{ executeRecaptcha?: () => Promise<string> }>({});

/** Without a provider above there is no `executeRecaptcha`. */
export const useRecaptchaV3 = () => use(RecaptchaV3Context);

/** For the callers to whom a missing provider is a failure like any other of the captcha. */
export function useCaptchaToken() {
  const { executeRecaptcha } = useRecaptchaV3();
  return executeRecaptcha ?? (() => Promise.reject(new Error('No captcha provider')));
}

/** Each verification loads the captcha anew: one that could not load doesn't spoil the next. */
export function RecaptchaV3Provider({ children }: PropsWithChildren) {
  const [verifier] = useState(createVerifier);
  const pending = useSyncExternalStore(verifier.subscribe, verifier.getPending);
  useEffect(() => verifier.cancel, [verifier]);

  return (
    <RecaptchaV3Context value={verifier}>
      {pending && (
        <Captcha
          key={pending.id}
          siteKey={Config.recaptchaSiteKey}
          baseUrl={Config.recaptchaBaseUrl}
          onVerify={pending.resolve}
          onError={pending.reject}
        />
      )}
      {children}
    </RecaptchaV3Context>
  );
}
