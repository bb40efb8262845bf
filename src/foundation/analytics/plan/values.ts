/*
 * Lists the texts that the tracking plan's properties can take, each list as a table and as a type
 * of the same name. `planTable` derives a key by dropping blanks and hyphens, so 'AI Cover Art' is
 * read as `AssetCategory.AICoverArt`, and `TextOf` gives the union of the texts.
 */
import { planTable, type TextOf } from './planTable';

/**
 * Editing a text changes its key and the value sent. Two texts that differ only in blanks or
 * hyphens would share one key.
 */
export const AssetCategory = planTable(
  'AI Cover Art',
  'Artwork',
  'Audio',
  'Collection',
  'Cover Photo',
  'Creator Track',
  'Demo',
  'Image',
  'Mastered Album',
  'Mastered Track',
  'Network Profile',
  'Original Album',
  'Original Track',
  'Other',
  'Plugin',
  'Processed Sample',
  'Profile Picture',
  'Reference Track',
  'Revised Mastered Track',
  'Sample',
  'Sample Pack',
  'Sample Repack',
  'Set',
  'Shared File',
  'Spreadsheet',
  'Stem',
  'Text',
  'Track',
  'Video',
  'Video Message',
);
export type AssetCategory = TextOf<typeof AssetCategory>;

export const AssetCategoryGroup = planTable('Audio', 'Image', 'Plugin', 'Users', 'Video');
export type AssetCategoryGroup = TextOf<typeof AssetCategoryGroup>;

export const AssetMasterType = planTable('Master', 'Not Mastered', 'Revision');
export type AssetMasterType = TextOf<typeof AssetMasterType>;

export const ConversionType = planTable('Download', 'Redownload');
export type ConversionType = TextOf<typeof ConversionType>;

export const CtaType = planTable('Button', 'Card', 'Dropdown', 'Ellipsis Menu', 'Plain Text', 'Toggle');
export type CtaType = TextOf<typeof CtaType>;

/**
 * `UrgentGoals` reads the key `UseABPlayer`, which comes from 'Use AB Player'.
 */
export const CtaGoal = planTable(
  'Sign Up',
  'Log In',
  'Use AB Player',
  'Choose Format',
  'Open Sharing Drawer',
  'View Distribution Trends',
);
export type CtaGoal = TextOf<typeof CtaGoal>;

export const Provider = planTable(
  'Apple',
  'Facebook',
  'Spotify for Artists',
  'Stripe Connect',
  'TikTok',
  'Twitter',
  'YouTube',
);
export type Provider = TextOf<typeof Provider>;
