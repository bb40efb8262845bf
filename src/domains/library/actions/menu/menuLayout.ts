/*
 * Decides which entries the menu of an item has and in which order, from its arguments alone.
 * getMenuLayout chooses by type: albums, folders and studio projects have short lists of their
 * own, and the rest goes to trackLayout, which puts the mastering group first. Names are returned
 * rather than entries, so the caller supplies labels and actions.
 */
import { ScreenName } from '#/foundation/navigation/screenNames';
import { AssetKind, AssetType } from '#/identity/schema.generated';
import type { MenuItem } from '../../types';

export type MenuEntryName =
  | 'divider'
  | 'master'
  | 'revise'
  | 'stems'
  | 'sendToChat'
  | 'sendToChannel'
  | 'share'
  | 'release'
  | 'download'
  | 'rename'
  | 'move'
  | 'delete';

/**
 * Gives an empty array for false, null or undefined, so a missing permission hides its entry once
 * the result is spread.
 */
const when = (isShown: boolean | null | undefined, ...names: MenuEntryName[]) => (isShown ? names : []);

function masteringGroup(
  { type, assetKind, isMaster, permissions, masterInfo }: MenuItem,
  isOnAlbum: boolean,
) {
  if (type !== AssetType.Audio) return [];
  const isMasterKind = assetKind === AssetKind.Master;
  const hasStems = !isOnAlbum && (isMasterKind || assetKind === AssetKind.Original);
  const canMaster = permissions?.canMaster && !isMaster && assetKind !== AssetKind.Stem;
  // The group closes with at most one divider: after stems where there are stems, otherwise after
  // master. With the right to master, an original that is no master gives master, stems, divider
  // outside an album, and master, divider on one.
  return [
    ...when(canMaster, 'master', ...when(!hasStems, 'divider')),
    ...when(!isOnAlbum && isMasterKind && !masterInfo?.referenceTrackName, 'revise'),
    ...when(hasStems, 'stems', 'divider'),
  ];
}

function trackLayout(item: MenuItem, routeName: string | undefined): MenuEntryName[] {
  const { type, assetKind, permissions } = item;
  const isOnAlbum = routeName === ScreenName.LibraryAlbum;
  // Delete needs one of these two screens, so the menu of a track opened over a chat doesn't offer
  // it.
  const isInLibrary = routeName === ScreenName.Library || routeName === ScreenName.LibraryFolder;
  return [
    ...masteringGroup(item, isOnAlbum),
    ...when(assetKind !== AssetKind.Stem, 'sendToChat', 'sendToChannel', 'share'),
    ...when(permissions?.canRelease, 'release'),
    'divider',
    'download',
    'divider',
    'rename',
    ...when(!isOnAlbum, 'move'),
    ...when(type === AssetType.Audio && permissions?.canDelete && isInLibrary, 'divider', 'delete'),
  ];
}

/** What the menu offers for an item on a screen, from top to bottom. */
export function getMenuLayout(item: MenuItem, routeName: string | undefined): MenuEntryName[] {
  switch (item.type) {
    case AssetType.Album:
      return ['rename', ...when(item.permissions?.canRelease, 'release')];
    case AssetType.Folder:
    case AssetType.StudioAi:
      return ['rename', 'move', 'divider', 'delete'];
    default:
      return trackLayout(item, routeName);
  }
}
