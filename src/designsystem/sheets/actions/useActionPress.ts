import { useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { useBusyAction } from '../../buttons';
import type { ActionHandler, ActionLook } from './actionItems';

export function useActionPress(onPress: ActionHandler | undefined) {
  const [isInProgress, whileBusy] = useBusyAction();
  const [look, setLook] = useState<ActionLook>();

  function handleOnPress() {
    if (!onPress) {
      log.warn(
        '[BottomActionSheetItem] handleOnPress called with no onPress function',
        EventIds.BottomSheetPressError,
      );
      return;
    }
    whileBusy(onPress).then(
      (result) => result && typeof result === 'object' && setLook(result),
      (error: unknown) =>
        log.error('[BottomActionSheetItem] handleOnPress error', EventIds.BottomSheetPressError, error),
    );
  }
  return { isInProgress, look, handleOnPress };
}
