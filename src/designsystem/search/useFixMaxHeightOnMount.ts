import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { keyboard } from '#/platform/keyboard';
import { keyboardStore, useKeyboardVisibleFromStore } from '../keyboard';

type Fix = { heightBelowHeader: number; cap?: number };

function measure(heightBelowHeader: number): Fix {
  const keyboardHeight = keyboard.isVisible() ? keyboard.getHeight() : 0;
  const { additionalTopContentHeight } = keyboardStore.getState();
  const cap = keyboardHeight ? heightBelowHeader - additionalTopContentHeight - keyboardHeight : undefined;
  return { heightBelowHeader, cap };
}

/** A view first drawn under a keyboard that is already up has missed its motion, and needs a cap instead. */
export function useFixMaxHeightOnMount() {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const heightBelowHeader = useWindowDimensions().height - headerHeight;
  const { isKeyboardVisible } = useKeyboardVisibleFromStore();
  const [fix, setFix] = useState(() => measure(heightBelowHeader));

  if (fix.heightBelowHeader !== heightBelowHeader) setFix(measure(heightBelowHeader));
  else if (fix.cap !== undefined && !isKeyboardVisible) setFix({ heightBelowHeader });

  return { onMountHeightFix: fix.cap };
}
