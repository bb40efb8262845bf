import type { SwallowClickAfterDrag } from './types';

// A mouse's click follows its release at once. A finger's drag is followed by none.
export const swallowClickAfterDrag: SwallowClickAfterDrag = () => {
  const releasedAt = performance.now();
  const swallow = (click: MouseEvent) => {
    if (click.timeStamp <= releasedAt) click.stopPropagation();
  };
  window.addEventListener('click', swallow, { capture: true, once: true });
};
