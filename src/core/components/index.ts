export { formatTime } from './seekBar/formatTime';
export { SeekProgressBar, useShownShare } from './seekBar/SeekProgressBar';
export { useMirroredValue } from './useMirroredValue';
export {
  getInterpolatedDataPoints,
  largestOf,
  WaveFormDefaultDrawingConfig,
  type WaveformData,
} from './waveform/geometry';
export { OriginalMasterWaveformRender } from './waveform/OriginalMasterWaveformRender';
export { useFetchWaveform } from './waveform/useFetchWaveform';
export { useWaveformCalculations } from './waveform/useWaveformCalculations';
export { Waveform } from './waveform/Waveform';
