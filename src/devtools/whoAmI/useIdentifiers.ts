/*
 * Collects the user's ids from several services under the labels to show. The push id is read
 * asynchronously and kept in state; the others are taken afresh at each render.
 */
import { useEffect, useState } from 'react';
import { useChatClient } from '#/domains/messages';
import { getAnalytics } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { useAuth } from '#/identity';
import { pushClient } from '#/platform/push';

export type Identifier = { label: string; value: string };

/** Empty until the push service has answered. */
export function useIdentifiers(): Identifier[] {
  const { userProfile } = useAuth();
  const { chatClient } = useChatClient();
  // Wrapped in an object to tell "no answer yet" from an answer of `null`, which shows as
  // "Unknown".
  const [push, setPush] = useState<{ userId: string | null }>();

  useEffect(() => {
    pushClient.getPushUserId().then(
      (userId) => setPush({ userId }),
      (error: unknown) => log.warn('Failed to read the push user id', EventIds.SettingsScreenError, error),
    );
  }, [userProfile]);

  if (!push) return [];
  // The order here is the order of the rows. `||` turns an empty string into "Unknown" as well.
  return Object.entries({
    Email: userProfile?.email,
    'Tavro user id': userProfile?.userId,
    'Chat client id': chatClient?.clientID,
    'OneSignal user id': push.userId,
    'Segment id': getAnalytics().getUserId(),
  }).map(([label, value]) => ({ label, value: value || 'Unknown' }));
}
