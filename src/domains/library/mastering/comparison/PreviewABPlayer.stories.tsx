import { FakeStreamSources, NotCenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { PreviewABPlayerView } from './PreviewABPlayerView';
import { masterKey, type PreviewData, type PreviewMap } from './previewSounds';
import { WaveformDataPoints } from './stories/WaveformDataPoints';

export default {
  title: 'Domains/Library/Components/PreviewABPlayer',
  component: PreviewABPlayerView,
  decorators: [NotCenterViewDecorator],
} satisfies Meta;

const asset = {
  id: '123',
  name: 'Very very veryveryveryveryveryveryvery very veryveryvery very very very long name',
  assetMastersInfo: [],
};

function comparing(waveforms: Partial<typeof WaveformDataPoints>): StoryObj<{ data: PreviewData }> {
  const sample = (key: keyof typeof waveforms) => ({
    uri: FakeStreamSources[key],
    waveform: waveforms[key] ?? [],
  });
  const previews: PreviewMap = { Original: sample('sample-original') };
  for (const style of ['PS1', 'PS2', 'PS3'] as const) {
    for (const intensity of ['Low', 'Medium', 'High'] as const) {
      const sound = sample(intensity === 'Low' ? 'sample-master-0' : 'sample-master-1');
      previews[masterKey(style, intensity)] = { ...sound, style, intensity };
    }
  }
  return { args: { data: { asset, previews } } };
}

export const Default = comparing(WaveformDataPoints);
export const NoWaveform = comparing({});
