import { AudioVersion, type LibraryItem, LibraryStats } from '../classes/library';
import { LibraryItemTypeEnum } from '../enums/library';
import { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import { createMock } from './createMock';
import { sample } from './sample';
import { aPermissions } from './sharing';
import { anAvailableState } from './states';

export const anAudioVersion = () =>
  sample(new AudioVersion(), {
    canAddFormats: true,
    countOfFiles: 1,
    creationDate: '2017-10-18T20:21:22+00:00',
    engineVersion: '4.2.12.0',
    id: 'e05a7c39-28d4-41b6-9f83-5b6d1c2e74a0',
    intensity: IntensityEnum.Medium,
    isAtLeastCdAudioQuality: true,
    permissions: aPermissions(),
    sharesCount: 0,
    referenceId: '',
    referenceName: '',
    state: anAvailableState(),
    style: MasteringStyleEnum.Balanced,
  });

export const aLibraryItem = createMock<LibraryItem>({
  id: 'default-id',
  type: LibraryItemTypeEnum.Audio,
  name: 'Default Track Name',
  productCode: 'hdwav',
  intensity: IntensityEnum.High,
  productionStyle: MasteringStyleEnum.Balanced,
  referenceTrackName: 'Reference Track Name',
  isAtLeastCdAudioQuality: true,
  alreadyReleased: false,
  originalId: 'original-id',
  versionId: 'version-id',
});

export const aLibraryStats = () =>
  sample(new LibraryStats(), {
    sharesCount: 10,
    commentsCount: 20,
    mastersCount: 30,
    uploadsCount: 40,
    originalAlbumsCount: 2,
    masteredAlbumsCount: 1,
    referenceTracksCount: 1,
  });
