import { Album, AlbumOriginal, AlbumVersion } from '../classes/album';
import { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import { StateMasteringEnum } from '../enums/processing';
import { sample } from './sample';
import { untouchedAsset } from './sampleAsset';
import { SampleCreationDate } from './sampleValues';
import { aState } from './states';

const id = 'album_id_1';

export const anAlbum = () => sample(new Album(), { id, name: 'album_name_1', ...untouchedAsset() });

export const anAlbumOriginal = () => sample(new AlbumOriginal(), { id, creationDate: SampleCreationDate });

export const anAlbumVersion = () =>
  sample(new AlbumVersion(), {
    creationDate: SampleCreationDate,
    creationState: aState().withName(StateMasteringEnum.Available),
    engineVersion: 'fake_engine',
    id,
    intensity: IntensityEnum.High,
    style: MasteringStyleEnum.Balanced,
  });
