import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { rememberApplication } from './rememberApplication';

/**
 * Stories write invented things into the application's own stores. Leaving puts back what was there, and so does
 * the function that it gives.
 */
export function useLeaveNoTrace() {
  const navigation = useNavigation();
  const client = useApolloClient();
  // While drawing, since the first story's effects run before this screen's.
  const [restore] = useState(() => rememberApplication(client));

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
