import { localDeployment } from '../../deployment';
import type { Exchange, Feature } from '../../kit/feature';
import { send, sendJson } from '../../kit/http';
import { defineMemory, type World } from '../../kit/world';
import { issueCaptchaToken } from './tokens';

export { spendCaptchaToken } from './tokens';

type Ending = 'token' | 'error' | 'closed' | 'expired' | 'silent';

const challenge = defineMemory((): { ending: Ending } => ({ ending: 'token' }));

const isOurKey = ({ origin, webappOrigin }: World, key: string | null) =>
  Object.values(localDeployment(origin, webappOrigin).environments).some(
    ({ recaptchaSiteKey }) => recaptchaSiteKey === key,
  );

function verify({ world, response, url }: Exchange) {
  const { ending } = challenge(world);
  if (!isOurKey(world, url.searchParams.get('siteKey')))
    sendJson(response, { error: 'unknown site key' }, 403);
  else if (ending === 'token') sendJson(response, { token: issueCaptchaToken(world) });
  else if (ending !== 'silent') sendJson(response, { error: ending });
}

/** What the phone loads into its invisible web view. */
const Page = `<!doctype html><meta charset="utf-8"><script>
  fetch('/captcha/token' + location.search, { method: 'POST' })
    .then((response) => response.text())
    .catch(() => '{"error":"no connection"}')
    .then((outcome) => window.ReactNativeWebView.postMessage(outcome));
</script>`;

export const captcha = {
  webappRoutes: [
    {
      name: 'captchaPage',
      method: 'GET',
      path: '/captcha',
      handle: ({ response }) => send(response, 200, 'text/html', Page),
    },
    { name: 'captcha', method: 'POST', path: '/captcha/token', changesNothing: true, handle: verify },
  ],
  controls: {
    setCaptcha: (world, { ending }: { ending: Ending }) => void (challenge(world).ending = ending),
    captchaToken: issueCaptchaToken,
  },
} satisfies Feature;
