import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { playerReset } from '#/core/player';
import { connectionStore } from '#/domains/messages/connection/connectionStore';
import { rememberUserStores } from '#/foundation/store';

function rememberApplication() {
  // No story writes to it, and the chat may connect only after the catalogue has opened.
  const restoreStores = rememberUserStores([connectionStore]);
  return () => {
    restoreStores();
    void playerReset();
  };
}

/**
 * Stories write invented things into the application's own stores. Leaving puts back what was there, and so does
 * the function that it gives.
 */
export function useLeaveNoTrace() {
  const navigation = useNavigation();
  // While drawing, since the first story's effects run before this screen's.
  const [restore] = useState(rememberApplication);

  useEffect(() => {
    // Also before the screen goes: the application's sheets mount again while it still slides away.
    const stopListening = navigation.addListener('beforeRemove', restore);
    return () => {
      stopListening();
      restore();
    };
  }, [navigation, restore]);
  return restore;
}
