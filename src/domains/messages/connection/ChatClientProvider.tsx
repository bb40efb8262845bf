import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { useAuth } from '#/identity';
import { useIsInternetReachable } from '#/platform/network';
import { ChatClientContext } from './ChatClientContext';
import {
  connectUser,
  disconnectUser,
  grantAttempt,
  needsPause,
  pauseMsAfter,
  useConnectionStore,
} from './connectionStore';

export function ChatClientProvider({ children }: PropsWithChildren) {
  const graphql = useApolloClient();
  const { userProfile } = useAuth();
  const isReachable = useIsInternetReachable() === true;
  const { chatClient, hasFailed, failureCount, laterAttempts } = useConnectionStore((state) => state);

  const connect = useEffectEvent(() => void connectUser(graphql, userProfile));
  useEffect(() => connect(), []);

  const shouldRetry = !!userProfile && hasFailed && isReachable && !chatClient;
  useEffect(() => {
    if (shouldRetry) connect();
  }, [shouldRetry, failureCount, laterAttempts]);

  // A service that was down at the start must not cost the member their chat until the next one.
  const isPausing = needsPause({ failureCount, laterAttempts });
  useEffect(() => {
    if (!isPausing) return;
    const timer = setTimeout(grantAttempt, pauseMsAfter(laterAttempts));
    return () => clearTimeout(timer);
  }, [isPausing, laterAttempts]);

  useEffect(() => {
    if (!chatClient || !isReachable) return;
    chatClient.wake();
    const subscription = AppState.addEventListener(
      'change',
      (state) => state === 'active' && chatClient.wake(),
    );
    return () => subscription.remove();
  }, [chatClient, isReachable]);

  const connection = { chatClient, connectUser: () => connectUser(graphql, userProfile), disconnectUser };
  return <ChatClientContext value={connection}>{children}</ChatClientContext>;
}
