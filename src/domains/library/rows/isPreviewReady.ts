/*
 * True for a completed preview; a missing state counts as not ready.
 */
import { PreviewState } from '#/identity/schema.generated';

export const isPreviewReady = (previewState?: PreviewState | null) => previewState === PreviewState.Completed;
