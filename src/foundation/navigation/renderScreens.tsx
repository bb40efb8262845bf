import type { ElementType } from 'react';
import type { ScreenEntry, TabEntry } from './screenEntry';

/** A navigator reads its children as data, so entries must become its own `Screen` elements. */
export const renderScreens = (
  { Screen }: { Screen: ElementType },
  entries: readonly (ScreenEntry | TabEntry)[],
) => entries.map((entry) => <Screen key={entry.name} {...entry} />);
