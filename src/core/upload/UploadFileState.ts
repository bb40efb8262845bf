/**
 * Upload states as values and as a type; the type comes from the keys, so each value must equal
 * its key.
 */
export const UploadFileState = {
  InProgress: 'InProgress',
  Completed: 'Completed',
  Failed: 'Failed',
  Canceled: 'Canceled',
} as const;
export type UploadFileState = keyof typeof UploadFileState;
