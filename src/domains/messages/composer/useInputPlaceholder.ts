import { palette } from '#/designsystem';
import { useChatStore } from '../model';

export function useInputPlaceholder() {
  const name = useChatStore(
    ({ isUserType, isOneChannelForNUsers, firstMember }) =>
      isUserType && !isOneChannelForNUsers && firstMember?.name,
  );
  return {
    placeholder: name ? `Message ${name}` : 'Send a message',
    placeholderTextColor: palette.neutral[400],
  };
}
