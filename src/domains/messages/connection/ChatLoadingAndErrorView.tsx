import type { PropsWithChildren } from 'react';
import { Loading, NoConnectionErrorView } from '#/designsystem';
import { delayPromise } from '#/foundation/async';
import { useIsInternetReachable } from '#/platform/network';
import { useChatClient } from './ChatClientContext';

const ReloadMs = 1000;

export function ChatLoadingAndErrorView({ children }: PropsWithChildren) {
  const isInternetReachable = useIsInternetReachable();
  const { chatClient } = useChatClient();
  // There is nothing to reload: the children return by themselves when the network does.
  if (isInternetReachable === false)
    return <NoConnectionErrorView onPressRetry={() => delayPromise(ReloadMs)} />;
  return chatClient ? children : <Loading />;
}
