/*
 * Checks the order and the grouping of menu entries for items of different kinds on different
 * screens. Each row gives a title, an item, a route name and the expected menu written as one
 * string, with a bar for a divider. The items come from a small builder, so a row spells out just
 * what sets it apart.
 */
import type { MenuItem } from '../../types';
import { getMenuLayout } from './menuLayout';

const rights = (granted: boolean) =>
  ({ canDelete: granted, canMaster: granted, canRelease: granted }) as MenuItem['permissions'];
/**
 * The given fields come last in the spread and override the defaults, even with undefined, which
 * the row for an album's header relies on.
 */
const item = (fields: Partial<MenuItem>): MenuItem => ({
  id: 'id',
  name: 'Name',
  type: 'Audio',
  permissions: rights(true),
  ...fields,
});

const original = item({ assetKind: 'Original' });
const master = item({ assetKind: 'Master', isMaster: true });
const referenced = { ...master, masterInfo: { referenceTrackName: 'Model' } as MenuItem['masterInfo'] };
/**
 * The three sending entries stand together in each menu that has them, so the rows share one
 * string.
 */
const send = 'sendToChat sendToChannel share';

test.each<[string, MenuItem, string, string]>([
  ['an original', original, 'Library', `master stems | ${send} release | download | rename move | delete`],
  [
    'an original over a chat',
    original,
    'MessagesChannel',
    `master stems | ${send} release | download | rename move`,
  ],
  ['an original of an album', original, 'LibraryAlbum', `master | ${send} release | download | rename`],
  [
    'an original without rights',
    { ...original, permissions: rights(false) },
    'Library',
    `stems | ${send} | download | rename move`,
  ],
  ['a master', master, 'LibraryFolder', `revise stems | ${send} release | download | rename move | delete`],
  ['a master of an album', master, 'LibraryAlbum', `${send} release | download | rename`],
  [
    'a master after a reference',
    referenced,
    'Library',
    `stems | ${send} release | download | rename move | delete`,
  ],
  ['a stem', item({ assetKind: 'Stem' }), 'Library', 'release | download | rename move | delete'],
  [
    'a group',
    item({ type: 'AudioGroup', assetKind: 'Original' }),
    'Library',
    `${send} release | download | rename move`,
  ],
  ['an album', item({ type: 'Album' }), 'Library', 'rename release'],
  ['an album from its header', item({ type: 'Album', permissions: undefined }), 'LibraryAlbum', 'rename'],
  [
    'a folder without rights',
    item({ type: 'Folder', permissions: rights(false) }),
    'Library',
    'rename move | delete',
  ],
  ['a studio project', item({ type: 'StudioAI' }), 'Library', 'rename move | delete'],
])('the menu of %s', (_, menuItem, routeName, layout) => {
  // ['rename', 'divider', 'delete'] becomes 'rename | delete', so a missing, extra or misplaced
  // divider fails the test.
  expect(getMenuLayout(menuItem, routeName).join(' ').replaceAll('divider', '|')).toBe(layout);
});
