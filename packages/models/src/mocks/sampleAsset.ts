import { SampleCreationDate } from './sampleValues';
import { aPermissions } from './sharing';
import { aState } from './states';

/** An upload on which no work has begun. */
export const untouchedAsset = () => ({
  creationDate: SampleCreationDate,
  read: false,
  creationState: aState(),
  hasPreview: false,
  hasOneMasterInProgress: false,
  hasOneMasterFailed: false,
  permissions: aPermissions(),
  versionsCount: 0,
  collaboratorsCount: 0,
  duration: 0,
});
