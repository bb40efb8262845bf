import { View } from 'react-native';
import type { CoverableComponent, UseFocusOnArrival } from './types';

// Not collapsable: a view that came into being only when covered would mount its native children anew.
export const Coverable: CoverableComponent = ({ isCovered, ...props }) => (
  <View {...props} collapsable={false} aria-hidden={isCovered} />
);

// The screen reader moves on by itself when what it was reading is hidden.
export const useFocusOnArrival: UseFocusOnArrival = () => undefined;
