import { palette } from '#/designsystem';
import { useOwnChannel } from '../openChannel';

export function useInputPlaceholder() {
  const { isUserType, isOneChannelForNUsers, firstMember } = useOwnChannel();
  const name = isUserType && !isOneChannelForNUsers && firstMember?.name;
  return {
    placeholder: name ? `Message ${name}` : 'Send a message',
    placeholderTextColor: palette.neutral[400],
  };
}
