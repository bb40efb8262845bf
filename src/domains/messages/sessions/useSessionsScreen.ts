/*
 * Joins the room list and the start action into one state for the template, with the query's error
 * reduced to a flag.
 */
import { useSessionRooms } from './useSessionRooms';
import { useSessionRoomUrl } from './useSessionRoomUrl';
import { useStartSession } from './useStartSession';

export function useSessionsScreen() {
  const { data: rooms, error, ...query } = useSessionRooms();
  const start = useStartSession(useSessionRoomUrl().createNewSessionUrl);
  return { ...query, ...start, rooms, hasError: !!error };
}

export type SessionsScreenState = ReturnType<typeof useSessionsScreen>;
