import { Config } from '#/foundation/config';

const demoSound = (name: string) => new URL(`/demo-audio/${name}.mp3`, Config.demoAudioUrl).href;

/** Within a group the three are of one length. */
export const FakeStreamSources = {
  'sample-original': demoSound('1_sample_original'),
  'sample-master-0': demoSound('1_sample_master_low'),
  'sample-master-1': demoSound('1_sample_master_high'),
  'full-original': demoSound('2_original'),
  'full-master-0': demoSound('2_master_lo'),
  'full-master-1': demoSound('2_master_hi'),
};

/** A level between 0 and 1 that wanders like music, and is the same at every run. */
export const levelAt = (index: number) => 0.5 + 0.3 * Math.sin(index * 2.4) + 0.2 * Math.sin(index / 7);
