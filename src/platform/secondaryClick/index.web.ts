import type { OnSecondaryClick } from './types';

export const onSecondaryClick: OnSecondaryClick = (action) => ({
  onContextMenu(event: Event) {
    event.preventDefault();
    event.stopPropagation();
    action();
  },
});
