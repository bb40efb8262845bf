/*
 * Closes the opened row whenever the navigation state changes; it draws nothing itself.
 */
import { useEffect } from 'react';
import { navigationRef } from '#/core/navigation';
import { closePreviousOpenableListItem } from './openableListItemStore';

export function OpenableListItemProvider() {
  // The returned unsubscribe function serves as the effect's cleanup.
  useEffect(() => navigationRef.addListener('state', () => closePreviousOpenableListItem()), []);
  return null;
}
