import { useIsFocused } from '@react-navigation/native';
import { Activity } from 'react';
import type { RestWhileCoveredComponent } from './types';

/** In a browser the rows of a covered screen measure 0, so a list would draw them all and lose its position. */
export const HideWhileCovered: RestWhileCoveredComponent = ({ children, isBesideFocusedScreen }) => {
  const isShown = useIsFocused() || isBesideFocusedScreen;
  return <Activity mode={isShown ? 'visible' : 'hidden'}>{children}</Activity>;
};
