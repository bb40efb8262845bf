/**
 * Tells a cancelled upload from a failed one; the guard goes by name, not class.
 */
export class UploadCanceledError extends Error {
  override name = 'UploadCanceledError';

  constructor() {
    super('Upload was canceled');
  }
}

export const isUploadCancelledError = (error: unknown): error is UploadCanceledError =>
  error instanceof Error && error.name === 'UploadCanceledError';
