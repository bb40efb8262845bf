import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { playerReset } from '#/core/player';
import { appEvents } from '#/foundation/events';

/** The chat's stores lie above this floor, and reset themselves on these. */
export const ScreenLeftEvent = {
  ResetChat: 'screen.left.reset.chat',
  ResetAssetViewer: 'screen.left.reset.asset.viewer',
} as const;

declare module '#/foundation/events' {
  interface EventPayloads {
    [ScreenLeftEvent.ResetChat]: [];
    [ScreenLeftEvent.ResetAssetViewer]: [];
  }
}

/** What was started on a screen ends when the screen is removed from its stack. */
export function useResetStoresStateOnBackButtonPress({ shouldNotResetChat = false } = {}) {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        void playerReset();
        if (!shouldNotResetChat) appEvents.emit(ScreenLeftEvent.ResetChat);
        appEvents.emit(ScreenLeftEvent.ResetAssetViewer);
      }),
    [navigation, shouldNotResetChat],
  );
}
