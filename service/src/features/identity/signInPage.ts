/*
 * Builds the page on which a visitor picks an account or a failure to try out. The form has no
 * action, so the browser posts it to the page's own address and the authorization query comes
 * along. The button pressed decides the answer: an account button sends a user, while the last
 * button sends only the selected error code.
 */
import type { Exchange } from '../../kit/feature';
import { escapeHtml, sendPage } from '../../kit/page';
import { Alex, Robin, accounts, type Account } from './accounts';

/**
 * Shown under the name in place of the email address, which is the fallback for accounts without
 * an entry here.
 */
const Hints: Record<string, string> = {
  [Alex]: 'A full library, masters and credits',
  [Robin]: 'A new member',
};

/**
 * Offered in the select; the one chosen goes back to the client as the `error` parameter of the
 * redirect.
 */
const ErrorCodes = [
  'invalid_request',
  'two_factor_required',
  'change_password_required',
  'server_error',
  'access_denied',
];

/**
 * Goes into the style sheet as a data address and is encoded there, because a bare # would begin a
 * fragment and a double quote would end the CSS string.
 */
const Mark = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="22 22 64 64" fill="none" stroke-width="2.6" stroke-linecap="round">
  <circle cx="47.5" cy="54" r="23" stroke="#32cbcb"/><circle cx="60.5" cy="54" r="23" stroke="#84dfdf"/>
  <path d="M44 51.5v5M49 47v14M54 42v24M59 48v12M64 51.5v5" stroke="#f9fafb"/></svg>`;

const Style = `<style>
  body { min-height: 100vh; background: radial-gradient(120% 320px at top, #32cbcb33, transparent) #0c1b2b; }
  h1, main > p { text-align: center; }
  h1::before { content: ''; display: block; width: 80px; height: 80px; margin: 0 auto 12px; background: url("data:image/svg+xml,${encodeURIComponent(Mark)}"); }
  button.account { display: flex; align-items: center; gap: 14px; padding: 14px 16px; border: 1px solid #435261;
    border-radius: 16px; background: #142739; color: #f9fafb; text-align: left; }
  button.account:hover, button.account:focus-visible { border-color: #32cbcb; outline: 0; }
  .account b { flex: none; width: 44px; border-radius: 50%; background: #32cbcb; color: #142739; line-height: 44px; text-align: center; }
  .account small { display: block; color: #adb7bf; font-size: 13px; font-weight: 400; line-height: 18px; }
  button.cancel { margin-top: 24px; }
  p.mailbox { margin: 20px 0 0; text-align: center; }
  fieldset { min-width: 0; margin: 40px 0 0; padding: 8px 0 0; border: 0; border-top: 1px solid #2c3c4d; font-size: 13px; }
  legend { margin: 0 auto; padding: 0 12px; color: #adb7bf; }
  select { width: 100%; margin-top: 8px; padding: 10px 12px; border: 1px solid #2c3c4d; border-radius: 12px; background: #142739; color: #adb7bf; font: inherit; }
  fieldset button { margin: 4px 0; background: none; color: #84dfdf; font-weight: 500; }
</style>`;

function accountButton({ userId, displayName, email }: Account) {
  // Already escaped here, since it is used both in an attribute and as text. Escaping it again
  // below would show the entities to the visitor.
  const label = `Continue as ${escapeHtml(displayName)}`;
  // Replaces each word and the space after it with the word's first character, so 'Alex Rivers'
  // becomes 'AR' and a single word gives one letter.
  const initials = displayName.replace(/(\S)\S*\s*/g, '$1');
  return `<button class="account" name="user" value="${escapeHtml(userId)}" aria-label="${label}">
    <b>${escapeHtml(initials)}</b><span>${label}<small>${escapeHtml(Hints[userId] ?? email)}</small></span></button>`;
}

/**
 * Cancel has type="button", which keeps it from submitting the form. The select is submitted with
 * whichever button is pressed, so the presence of `user` is what tells a choice from a failure.
 */
export const sendSignInPage = ({ world, response, params }: Exchange) =>
  sendPage(
    response,
    params.page === 'register' ? 'Sign up for TAVRO' : 'Log in to TAVRO',
    `${Style}<p>These accounts live on this machine.</p>
    <form method="post">
      ${accounts(world).map(accountButton).join('')}
      <button class="quiet cancel" type="button" onclick="window.close()">Cancel</button>
      <p class="mailbox"><a href="/mailbox" target="_blank">Open the mailbox</a></p>
      <fieldset>
        <legend>Try a failure</legend>
        <select name="error" aria-label="Error code">${ErrorCodes.map((code) => `<option>${code}</option>`).join('')}</select>
        <button>Answer with this error code</button>
      </fieldset>
    </form>`,
  );
