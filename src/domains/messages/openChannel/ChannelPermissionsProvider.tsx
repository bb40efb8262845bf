/*
 * Copies the rights of the screen's own channel into the shared store, before paint, whenever the
 * screen is in front. Losing focus clears nothing; the next focused provider overwrites them.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, type ComponentType, type PropsWithChildren } from 'react';
import { resetPermissions, setPermissions } from './channelPermissionsStore';
import { useOwnChannel } from './ownChannel';

type Props = PropsWithChildren<{ LoadingComponent?: ComponentType }>;

/** Fills `channelPermissionsStore` while its screen is in front. */
export function ChannelPermissionsProvider({ LoadingComponent, children }: Props) {
  const { channel, loading, permissions } = useOwnChannel();
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    if (!isFocused) return;
    // Rights of an earlier channel must not linger while these are unknown.
    if (loading) resetPermissions();
    else setPermissions(channel.id, permissions);
  }, [isFocused, channel, loading, permissions]);

  // Without a `LoadingComponent` the children are drawn during loading too.
  return loading && LoadingComponent ? <LoadingComponent /> : children;
}
