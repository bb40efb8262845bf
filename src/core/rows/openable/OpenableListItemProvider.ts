/*
 * Draws nothing, but closes the open row on each change of the navigation state for as long as it
 * is mounted.
 */
import { useEffect } from 'react';
import { navigationRef } from '#/foundation/navigation';
import { closePreviousOpenableListItem } from './openableListItemStore';

export function OpenableListItemProvider() {
  useEffect(() => navigationRef.addListener('state', () => closePreviousOpenableListItem()), []);
  return null;
}
