import type {
  AssetKind,
  MasteringIntensity,
  MasteringStyle,
  PreviewState,
  StemType,
  StudioProjectAudioAssetType,
} from '../../schema.generated';

export type Audio = {
  key: string;
  /** What a player gets; the file itself unless players don't know its format. Without one it can't be played. */
  streamKey?: string;
  format: string;
  bytes: number;
  duration: number;
  sampleRate: number;
  channels: number;
  /** Lossy formats have none. */
  bitDepth?: number;
  /** Seeded tracks have none here, theirs follows from the key. Empty when the sound can't be decoded. */
  waveform?: number[];
};

export type MasterFormat = 'mp3' | 'wav' | 'hdwav';

/** Corrections in decibels, on top of a style and an intensity. */
export type Corrections = Record<'loudness' | 'lows' | 'mids' | 'highs', number>;

export type Recipe = { style: MasteringStyle; intensity: MasteringIntensity; corrections?: Corrections };

export type Master = Recipe & { productCode: MasterFormat; versionId: string; revision?: number };

export type Sample = { key: string; waveform: number[] };
export type Samples = { original: Sample; masters: (Sample & Recipe & { volumeRatio: number })[] };

/** `tune` chooses a generated song's tempo, key, chords and melody. */
export type Composition = { tune: number; seconds: number };
export type StudioStem = {
  type: StudioProjectAudioAssetType;
  key: string;
  bytes: number;
  waveform: number[];
};
export type StudioContent = { song: Composition; lyrics?: string; session?: string; stems?: StudioStem[] };

export type Item = {
  id: string;
  ownerId: string;
  type: 'Audio' | 'Folder' | 'Album' | 'StudioAI';
  name: string;
  creationTime: string;
  lastModifiedTime: string;
  /** The folder or album that holds it. */
  parentId?: string;
  albumIndex?: number;
  forbidsSubFolders?: boolean;
  isReleased?: boolean;
  assetKind?: AssetKind;
  audio?: Audio;
  /** What a master or a stem was made from. */
  originalId?: string;
  master?: Master;
  stemType?: StemType;
  studio?: StudioContent;
  preview?: { state: PreviewState; creationTime: string; samples?: Samples };
};

export type AudioItem = Item & { audio: Audio };

export type NewItem = Omit<Item, 'id' | 'creationTime' | 'lastModifiedTime'> & { id?: string };

export const hasAudio = (item: Item): item is AudioItem => Boolean(item.audio);

export const isContainer = ({ type }: Item) => type === 'Folder' || type === 'Album';

export const isAtLeastCdQuality = ({ bitDepth = 0, sampleRate }: Audio) =>
  bitDepth >= 16 && sampleRate >= 44_100;

export const canBeMastered = ({ assetKind, audio }: Item) =>
  assetKind === 'Original' && audio?.waveform?.length !== 0;
