import { useEffect, useEffectEvent, useRef } from 'react';
import { onSocketReconnected } from '#/identity';
import { useIsInternetReachable } from '#/platform/network';

/** Both signs are needed: the socket can outlive a short tunnel, and the backend can be away with the network up. */
export function useOnReconnection(listener: () => void) {
  const handleReconnection = useEffectEvent(listener);
  const isOffline = useIsInternetReachable() === false;
  const wasOffline = useRef(false);

  useEffect(() => onSocketReconnected(() => handleReconnection()), []);
  useEffect(() => {
    if (wasOffline.current && !isOffline) handleReconnection();
    wasOffline.current = isOffline;
  }, [isOffline]);
}
