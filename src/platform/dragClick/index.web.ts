import type { SwallowClickAfterDrag, SwallowClickOfPress } from './types';

// A mouse's click follows its release at once. A finger's drag is followed by none.
export const swallowClickAfterDrag: SwallowClickAfterDrag = () => {
  const releasedAt = performance.now();
  const swallow = (click: MouseEvent) => {
    if (click.timeStamp <= releasedAt) click.stopPropagation();
  };
  window.addEventListener('click', swallow, { capture: true, once: true });
};

const LongestPressMs = 500;

export const swallowClickOfPress: SwallowClickOfPress = () => {
  const isOver = new AbortController();
  const swallow = (click: MouseEvent) => {
    click.stopPropagation();
    // A tab is a link, too.
    click.preventDefault();
    isOver.abort();
  };
  window.addEventListener('click', swallow, { capture: true, signal: isOver.signal });
  // A press that becomes a drag is followed by no click.
  setTimeout(() => isOver.abort(), LongestPressMs);
};
