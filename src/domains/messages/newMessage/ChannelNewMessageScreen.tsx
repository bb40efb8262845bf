/*
 * Wraps the new message form in the captcha provider; a route without params, or without the flag
 * in them, counts as not allowing phone contacts.
 */
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { RecaptchaV3Provider } from '../captcha/RecaptchaV3Provider';
import { InternalChannelNewMessage } from './InternalChannelNewMessage';

export function ChannelNewMessageScreen({ route }: ScreenProps<typeof ScreenName.ChannelNewMessage>) {
  return (
    <RecaptchaV3Provider>
      <InternalChannelNewMessage allowInvitePhoneContacts={!!route.params?.allowInvitePhoneContacts} />
    </RecaptchaV3Provider>
  );
}
