/*
 * Stores who has asked whom to connect and derives from it how each side sees the pair. An entry
 * keeps its direction, because the two sides of an open request read different states from the
 * same entry.
 */
import { removeFrom } from '../../kit/removeFrom';
import { defineState, type World } from '../../kit/world';
import type { NetworkConnectionState } from '../../schema.generated';
import { Alex } from '../identity/accounts';
import { AlexConnections, Ann, Ben, Dan } from '../members';

/** One for each pair. A declined request leaves none. */
type Connection = { from: string; to: string; isAccepted: boolean };

export const connections = defineState('connections', (): Connection[] => [
  ...AlexConnections.map((to) => ({ from: Alex, to, isAccepted: true })),
  { from: Ann, to: Ben, isAccepted: true },
  { from: Dan, to: Alex, isAccepted: false },
]);

/**
 * Matches the pair in either direction, so callers may name the two in any order.
 */
const joins =
  (one: string, other: string) =>
  ({ from, to }: Connection) =>
    (from === one && to === other) || (from === other && to === one);

/** As `userId` sees it. */
export function connectionState(world: World, userId: string, otherId: string): NetworkConnectionState {
  const connection = connections(world).find(joins(userId, otherId));
  if (!connection) return 'Unconnected';
  if (connection.isAccepted) return 'Connected';
  // Dan has asked Alex: Dan reads 'Requested', Alex reads 'Pending'.
  return connection.from === userId ? 'Requested' : 'Pending';
}

export function setConnection(
  world: World,
  from: string,
  to: string,
  state: 'Pending' | 'Connected' | 'Unconnected',
) {
  // Removing first keeps the pair to one entry, even when the direction changes. 'Unconnected'
  // stops there.
  removeFrom(connections(world), joins(from, to));
  if (state !== 'Unconnected') connections(world).push({ from, to, isAccepted: state === 'Connected' });
}
