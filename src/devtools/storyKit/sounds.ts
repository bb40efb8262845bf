import { Config } from '#/foundation/config';

const demoSound = (name: string) => new URL(`/demo-audio/${name}.mp3`, Config.demoAudioUrl).href;

// Within a group the three are of one length.
const SAMPLE = {
  ORIGINAL: '1_sample_original',
  MASTER_0: '1_sample_master_low',
  MASTER_1: '1_sample_master_high',
};
const FULL = { ORIGINAL: '2_original', MASTER_0: '2_master_lo', MASTER_1: '2_master_hi' };

export const FakeStreamSources = {
  'sample-original': demoSound(SAMPLE.ORIGINAL),
  'sample-master-0': demoSound(SAMPLE.MASTER_0),
  'sample-master-1': demoSound(SAMPLE.MASTER_1),
  'full-original': demoSound(FULL.ORIGINAL),
  'full-master-0': demoSound(FULL.MASTER_0),
  'full-master-1': demoSound(FULL.MASTER_1),
};

/** A level between 0 and 1 that wanders like music, and is the same at every run. */
export const levelAt = (index: number) => 0.5 + 0.3 * Math.sin(index * 2.4) + 0.2 * Math.sin(index / 7);
