import { GeneralFailure } from '#/designsystem';
import type { PendingLibraryItemErrorCodes } from '#/identity/schema.generated';

const Texts: Record<PendingLibraryItemErrorCodes, string> = {
  BitDepthTooHigh: 'Maximum bit depth 32bits.',
  BitDepthTooLow: 'Minimum bit depth is 16bits.',
  ChannelLayoutNotSupported: 'Channel layout is not supported.',
  Exception: GeneralFailure,
  FileReadingException: 'The file is corrupted.',
  FileSeekException: 'The file is corrupted.',
  FileTooCompressed: 'The file is too compressed.',
  FileTooShort: 'File is under 5 seconds.',
  InvalidAudioFormat: 'File format not supported.',
  MasteringFailed: "Sorry, we can't master this file.",
  MasteringFailedWithCredits: GeneralFailure,
  QuotaReached: 'You reached your quota.',
  SampleRateTooHigh: 'Maximum sample rate 192KHz.',
  SampleRateTooLow: 'Minimum sample rate 44.1KHz.',
  SongTooQuiet: 'File is too quiet.',
};

/** The service may know codes that this version doesn't. */
export const getErrorCodeText = (code?: PendingLibraryItemErrorCodes | null) =>
  (code && Texts[code]) ?? GeneralFailure;
