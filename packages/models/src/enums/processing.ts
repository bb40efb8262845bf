/**
 * Lists the states that files and jobs pass through while they are uploaded, sampled, mastered,
 * transcoded or prepared for download. The enums whose names begin with State share Created,
 * Available and Failed, and differ in the working steps between them. Their texts overlap, but
 * TypeScript does not accept a member of one where another is expected.
 */
export enum StateUploadingAndSamplingEnum {
  Created = 'Created',
  Uploading = 'Uploading',
  Uploaded = 'Uploaded',
  Sampling = 'Sampling',
  Available = 'Available',
  Failed = 'Failed',
}

/**
 * Differs from the enum above in one step: Preparing stands where Sampling was.
 */
export enum StateUploadingAndPreparingEnum {
  Created = 'Created',
  Uploading = 'Uploading',
  Uploaded = 'Uploaded',
  Preparing = 'Preparing',
  Available = 'Available',
  Failed = 'Failed',
}

/**
 * Has no upload steps, so it suits work on a file that is already there.
 */
export enum StateSamplingEnum {
  Created = 'Created',
  Sampling = 'Sampling',
  Available = 'Available',
  Failed = 'Failed',
}

export enum StateMasteringEnum {
  Created = 'Created',
  Mastering = 'Mastering',
  Available = 'Available',
  Failed = 'Failed',
}

export enum StateTranscodingEnum {
  Created = 'Created',
  Transcoding = 'Transcoding',
  Available = 'Available',
  Failed = 'Failed',
}

/**
 * Names no particular kind of work, only that it is pending.
 */
export enum StatePendingEnum {
  Created = 'Created',
  Pending = 'Pending',
  Available = 'Available',
  Failed = 'Failed',
}

/**
 * Failure is called Error here, not Failed, so a check written for the enums above does not carry
 * over.
 */
export enum PendingItemStateEnum {
  UploadingInProgress = 'UploadingInProgress',
  Processing = 'Processing',
  Available = 'Available',
  PreviewInProgress = 'PreviewInProgress',
  PreviewCompleted = 'PreviewCompleted',
  MasteringInProgress = 'MasteringInProgress',
  Error = 'Error',
}

/** A download bin is a download that the service prepares. */
export enum DownloadBinStatusEnum {
  InProgress = 'InProgress',
  /**
   * Success is Succeeded here, where the State enums say Available.
   */
  Succeeded = 'Succeeded',
  Failed = 'Failed',
}
