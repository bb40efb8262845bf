import type { ComponentType, RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

/** While covered, its content is out of reach of screen readers and the keyboard. Afterwards it has its focus again. */
export type CoverableComponent = ComponentType<
  Pick<ViewProps, 'children' | 'style'> & { isCovered: boolean }
>;

/** Moves the focus to the dialog that is, or lies in, the view with this reference, unless a field of it has taken it. */
export type UseFocusOnArrival = () => RefObject<View | null> | undefined;
