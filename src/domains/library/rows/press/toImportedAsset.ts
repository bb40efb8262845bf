/*
 * Reduces a library item to the four fields of an imported asset; a product code that the text
 * table lacks gives an empty subtitle, as 'Original' stands only for an absent code.
 */
import { ImportAssetLibraryItemType, type ImportedAsset } from '#/core/pickedAssets';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { getMasterProductCodeText } from '../subtitle/masterTexts';

const { LibraryAsset, MasteredLibraryAsset } = ImportAssetLibraryItemType;

type Track = Pick<LibraryItemFragment, 'id' | 'name'> & Partial<LibraryItemFragment>;

export const toImportedAsset = ({ id, name, isMaster, masterInfo }: Track): ImportedAsset => ({
  id,
  name,
  type: isMaster ? MasteredLibraryAsset : LibraryAsset,
  subtitle: masterInfo?.productCode ? getMasterProductCodeText(masterInfo.productCode) : 'Original',
});
