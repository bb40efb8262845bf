/**
 * Lists the parties, objects, links and outside services involved in sharing and collaborating.
 * Where several names share one text, or the text differs from the name, the text is what gets
 * compared at run time.
 */
export enum CollaborationActorEnum {
  Owner = 'Owner',
  Collaborator = 'Collaborator',
}

/* oxlint-disable typescript/no-duplicate-enum-values -- every kind of asset is shared as an asset */
export enum CollaborationEntityEnum {
  /**
   * The five asset kinds have the same text, so at run time Audio === Video holds. A value read
   * back as 'Asset' cannot tell which kind was meant, and a switch cannot have separate cases for
   * them.
   */
  Audio = 'Asset',
  Stem = 'Asset',
  Video = 'Asset',
  Album = 'Asset',
  Asset = 'Asset',
  Project = 'Project',
  /**
   * The same text under a lower-case name, so a lookup by 'Project' or 'project' gives the same
   * result.
   */
  project = 'Project',
}
/* oxlint-enable typescript/no-duplicate-enum-values */

/** Where a project page was opened from. */
export enum ProjectsCallSourceTypesEnum {
  BellNotification = 'BellNotification',
  ProjectsLister = 'ProjectsLister',
  NewProjectInProjectsLister = 'NewProjectInProjectsLister',
  ConfirmationLibraryToast = 'ConfirmationLibraryToast',
  NewProjectInLibrary = 'NewProjectInLibrary',
  ProjectAttachmentInMessages = 'ProjectAttachmentInMessages',
  InviteToProjectInMessages = 'InviteToProjectInMessages',
  ConfirmationMessagesToast = 'ConfirmationMessagesToast',
  ViewProjectInMessages = 'ViewProjectInMessages',
  ViewProjectInLearnSection = 'ViewProjectInLearnSection',
}

/**
 * The texts are the parameter names as they stand in the address, starting in lower case; changing
 * one breaks links that already exist.
 */
export enum ProjectPageQueryParams {
  AssetId = 'assetId',
  AnnotationId = 'annotationId',
  ProjectTab = 'projectTab',
  Source = 'source',
}

export enum ShareReactionTypeEnum {
  Like = 'like',
}

export enum SocialNetworksEnum {
  Twitter = 'Twitter',
  Facebook = 'Facebook',
}

/**
 * Facebook is also in SocialNetworksEnum with the same text, but the two enums are separate types.
 */
export enum ExternalTypeEnum {
  SoundCloud = 'SoundCloud',
  Facebook = 'Facebook',
  ASCAP = 'ASCAP',
}
