/*
 * The values from which a studio job is created; only the description is required.
 */
import type { StudioModelType } from '#/identity/schema.generated';
import type { PickedFile } from '#/platform/documentPicker/types';

export type StudioFormValues = {
  description: string;
  lyrics?: string;
  modelType?: StudioModelType;
  audioReferenceFile?: PickedFile;
};
