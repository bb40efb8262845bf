/*
 * Picks the icon for a library item from its type, whether it is a master, and its stem type.
 */
import * as icons from '#/core/rows/itemIcons';
import { LibraryIconSize, type IconComponent } from '#/designsystem';
import { AssetType, StemType } from '#/identity/schema.generated';

/**
 * A full Record, so a stem type added to the schema does not compile until it has an icon.
 */
const StemIcons: Record<StemType, IconComponent> = {
  [StemType.Drums]: icons.StemDrumFile,
  [StemType.Bass]: icons.StemBassFile,
  [StemType.Other]: icons.StemOtherFile,
  [StemType.Instrumental]: icons.StemInstrumentalFile,
  [StemType.Vocals]: icons.StemVocalFile,
};

export function getLibraryItemIcon(isMaster: boolean, type: AssetType, stemType?: StemType | null) {
  // For audio, being a master comes before the stem type, and audio with neither gets the plain
  // file icon.
  const byType: Partial<Record<AssetType, IconComponent>> = {
    [AssetType.Audio]: isMaster
      ? icons.AudioFileMastered
      : (stemType && StemIcons[stemType]) || icons.AudioFile,
    [AssetType.Album]: isMaster ? icons.AlbumMastered : icons.Album,
    [AssetType.Folder]: icons.Folder,
    [AssetType.StudioAi]: icons.FileAiOutlined,
  };
  const Icon = byType[type];
  // A type missing from the map draws nothing instead of failing.
  return Icon ? <Icon size={LibraryIconSize} /> : null;
}
