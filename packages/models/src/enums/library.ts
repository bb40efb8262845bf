/**
 * Lists the kinds of track and library item and the ways a file can be chosen. Texts usually
 * repeat the member name, but Stem is 'STEM' here, so compare with the member and not with a
 * typed-out name.
 */
export enum TrackTypeEnum {
  Audio = 'Audio',
  Stem = 'STEM',
  Video = 'Video',
  Album = 'Album',
  VideoTrack = 'VideoTrack',
}

/**
 * Starts in lower case: 'videoTrack' here is not equal to TrackTypeEnum.VideoTrack, which is
 * 'VideoTrack'.
 */
export enum LibraryItemEnum {
  stem = 'stem',
  track = 'track',
  video = 'video',
  album = 'album',
  videoTrack = 'videoTrack',
}

/**
 * Tells masters and folders apart from plain audio and albums, which the two enums above do not.
 */
export enum LibraryItemTypeEnum {
  Audio = 'Audio',
  Folder = 'Folder',
  Album = 'Album',
  AudioMaster = 'AudioMaster',
  AlbumMaster = 'AlbumMaster',
  AudioGroup = 'AudioGroup',
}

export enum FileSelectionSourceEnum {
  Browse = 'Browse',
  DragAndDrop = 'DragAndDrop',
  BounceFolder = 'BounceFolder',
  VideoBounceFolder = 'VideoBounceFolder',
  Library = 'Library',
}
