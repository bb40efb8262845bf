import { useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react';
import type { CustomAnalyticsService } from '#/foundation/analytics';
import { AuthContext } from './AuthContext';
import type { AuthServiceMobile } from './service/AuthServiceMobile';
import { SessionController } from './session/SessionController';

type Props = PropsWithChildren<{ authService: AuthServiceMobile; analytics: CustomAnalyticsService }>;

export function AuthProvider({ authService, analytics, children }: Props) {
  const [session] = useState(() => new SessionController(authService, analytics));
  const { store, signIn, signOut, getAccessToken, getAuthorizationHeader } = session;
  const userProfile = useSyncExternalStore(store.subscribe, () => store.getState().userProfile);
  const isInitializing = useSyncExternalStore(store.subscribe, () => store.getState().phase === 'restoring');

  useEffect(() => void session.restore(), [session]);

  return (
    <AuthContext
      value={{ userProfile, isInitializing, signIn, signOut, getAccessToken, getAuthorizationHeader }}
    >
      {children}
    </AuthContext>
  );
}
