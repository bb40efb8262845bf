/**
 * Lists the states of a release at several levels: the release itself in detail, a summary of it,
 * its state at a store or streaming service, the labels for that, and its eligibility for
 * monetization. The same text, such as 'Released', occurs at several levels, so a value has to be
 * read together with the enum it belongs to.
 */
export enum ReleaseStateEnum {
  Draft = 'Draft',
  ConfirmDraft = 'ConfirmDraft',
  PendingApproval = 'PendingApproval',
  Rejected = 'Rejected',
  PendingRelease = 'PendingRelease',
  Released = 'Released',
  PendingTakeDown = 'PendingTakeDown',
  PendingSelfPause = 'PendingSelfPause',
  TakenDown = 'TakenDown',
  Paused = 'Paused',
  PendingPause = 'PendingPause',
  SelfPaused = 'SelfPaused',
}

/**
 * The coarse counterpart of ReleaseStateEnum. InProgress is the only text here that the detailed
 * enum lacks, so the summary cannot be had by copying the detailed state.
 */
export enum ReleaseGlobalStateEnum {
  Released = 'Released',
  Draft = 'Draft',
  InProgress = 'InProgress',
  TakenDown = 'TakenDown',
  Paused = 'Paused',
}

/** The state of a release at one store. */
export enum ServiceProviderStateEnum {
  PendingRelease = 'PendingRelease',
  Released = 'Released',
  /**
   * Failed and Live exist for a store but not in ReleaseStateEnum.
   */
  Failed = 'Failed',
  PendingTakeDown = 'PendingTakeDown',
  TakenDown = 'TakenDown',
  Live = 'Live',
}

/** The state of a release at one streaming service. */
export enum ReleaseDspStateEnum {
  Released = 'Released',
  NotSelected = 'NotSelected',
  Selected = 'Selected',
  PendingRelease = 'PendingRelease',
  /**
   * Self pauses come in two kinds here, Dsp and Product, both pending and done; ReleaseStateEnum
   * has one kind only.
   */
  PendingSelfDspPause = 'PendingSelfDspPause',
  PendingSelfProductPause = 'PendingSelfProductPause',
  PendingTakeDown = 'PendingTakeDown',
  SelfDspPaused = 'SelfDspPaused',
  SelfProductPaused = 'SelfProductPaused',
  TakenDown = 'TakenDown',
}

/**
 * Fewer than the states above, so several states have to share a label.
 */
export enum ReleaseDspStateLabelEnum {
  Live = 'Live',
  Inactive = 'Inactive',
  Paused = 'Paused',
  Pending = 'Pending',
  Denied = 'Denied',
}

export enum MonetizationEligibilityStateEnum {
  Requested = 'Requested',
  /**
   * Distinct from the null that a new Release holds in monetizationEligibilityState: this is a
   * known answer, null is none.
   */
  NotRequested = 'NotRequested',
  Eligible = 'Eligible',
  Ineligible = 'Ineligible',
  Rejected = 'Rejected',
}
