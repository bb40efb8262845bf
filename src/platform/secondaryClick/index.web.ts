import type { OnSecondaryClick, SwallowRelease } from './types';

export const onSecondaryClick: OnSecondaryClick = (action) => ({
  onContextMenu(event: Event) {
    event.preventDefault();
    event.stopPropagation();
    action();
  },
});

export const swallowRelease: SwallowRelease = () => {
  const nextTouch = new AbortController();
  const options = { capture: true, once: true, signal: nextTouch.signal };
  window.addEventListener('touchend', (release) => release.cancelable && release.preventDefault(), options);
  // No finger was down, if a new touch comes first.
  window.addEventListener('touchstart', () => nextTouch.abort(), options);
};
