/**
 * Lists the settings a master is made with, what can be delivered of it, and the reasons why
 * something cannot. A new video version takes its starting intensity and noise reduction from
 * here.
 */
export enum IntensityEnum {
  Low = 'Low',
  Medium = 'Medium',
  High = 'High',
  Loud = 'Loud',
}

/** Only the codes are stored and sent. */
export enum MasteringStyleEnum {
  /**
   * The text says nothing of the name: 'PS1' has to be looked up here to find Warm. Changing a
   * code would break the link with values already stored.
   */
  Warm = 'PS1',
  Balanced = 'PS2',
  Open = 'PS3',
  Reference = 'PS4',
}

/**
 * Has no Loud, unlike IntensityEnum, so a level cannot simply be passed from one to the other.
 */
export enum NoiseReductionLevelEnum {
  Low = 'Low',
  Medium = 'Medium',
  High = 'High',
}

/** What can be delivered of an item. */
export enum FeatureEnum {
  LowResMp3 = 'LowResMp3',
  SoundCloudOgg = 'SoundCloudOgg',
  HiResMp3 = 'HiResMp3',
  Wav = 'Wav',
  SoundCloudWav = 'SoundCloudWav',
  HdWav = 'HdWav',
  StemMp4 = 'StemMp4',
  Video = 'Video',
  /**
   * Not a file format, unlike the audio entries above, so code that maps features to files has to
   * treat it separately.
   */
  Distribution = 'Distribution',
}

/** Why a feature cannot be had for an item. */
export enum UnavailabilityEnum {
  /**
   * The one entry that gives no specific reason.
   */
  Default = 'Default',
  FileIsUnderMinimumDuration = 'FileIsUnderMinimumDuration',
  FileIsOverMaximumDuration = 'FileIsOverMaximumDuration',
  OverCompressed = 'OverCompressed',
  FeatureNotSupported = 'FeatureNotSupported',
  Unauthorized = 'Unauthorized',
  AlreadyMastered = 'AlreadyMastered',
  CurrentlyMastering = 'CurrentlyMastering',
  ExternalTrackNotFound = 'ExternalTrackNotFound',
  ExternalAccountNotValidated = 'ExternalAccountNotValidated',
  FileIsOverMaximumSize = 'FileIsOverMaximumSize',
  ExternalAccountOutOfMinutes = 'ExternalAccountOutOfMinutes',
  UnavailableForRelease = 'UnavailableForRelease',
}
