import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useChatStore } from '../model';

/** The open channel, except that a screen which is covered or sliding out keeps the one it had. */
export function useOwnChannel() {
  const open = useChatStore((state) => state.channel);
  const isFocused = useIsFocused();
  const [own, setOwn] = useState(open);
  if (isFocused && open && open !== own) setOwn(open);
  return own;
}
