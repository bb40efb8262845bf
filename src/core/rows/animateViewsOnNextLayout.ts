import { LayoutAnimation } from 'react-native';

/** New rows fade in and the others glide to their places. Removed rows just go. */
export const animateViewsOnNextLayout = () =>
  LayoutAnimation.configureNext({
    duration: 300,
    create: { type: 'easeInEaseOut', property: 'opacity' },
    update: { type: 'easeInEaseOut' },
  });
