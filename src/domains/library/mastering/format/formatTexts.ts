import type { MasterPurchaseMobileAppFormatFragment } from './format.generated';

export type PurchaseFormat = MasterPurchaseMobileAppFormatFragment;
type TextByType = Partial<Record<PurchaseFormat['type'], string>>;

export const TitleForMasterPurchaseFormatType: TextByType = { mp3: 'MP3', wav: 'WAV', hdwav: 'HD-WAV' };

export const SubtitleForMasterPurchaseFormatType: TextByType = {
  mp3: 'Perfect for sharing.',
  wav: 'Uncompressed. Industry standard for distribution.',
  hdwav: 'High-res audio for use in all forms of media.',
};

export const getIsFormatUnavailable = (format: PurchaseFormat) => !format.isAvailable;

export const getIsFormatAlreadyInLibrary = (format: PurchaseFormat) =>
  getIsFormatUnavailable(format) && format.unavailabilityReason === 'AlreadyMastered';

export const getSubtitle = (format: PurchaseFormat) =>
  getIsFormatAlreadyInLibrary(format)
    ? 'Already in your library.'
    : SubtitleForMasterPurchaseFormatType[format.type];

export function getBadgeText(format: PurchaseFormat) {
  if (getIsFormatUnavailable(format)) return 'Unavailable';
  if (format.isUnlimited) return 'Unlimited';
  if (format.isFree) return 'Free';
  return format.creditsInBalance ? `${format.creditsInBalance} left` : undefined;
}
