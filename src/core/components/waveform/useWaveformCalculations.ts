/*
 * Chooses the waveform data and fits it to the width, as one value for each bar that has room.
 * Both layers get the same number of bars, so they line up.
 */
import { getInterpolatedDataPoints, largestOf, type WaveformData } from './geometry';
import { useFetchWaveform } from './useFetchWaveform';

export type WaveformSources = {
  originalWaveformUrl?: string | null;
  originalWaveformData?: WaveformData | null;
  masterWaveformData?: WaveformData | null;
};

type Input = WaveformSources & { containerWidth: number; waveBarWidth: number; waveBarGap: number };

export function useWaveformCalculations(input: Input) {
  const { fetchInProgress, fetchedWaveform } = useFetchWaveform(input.originalWaveformUrl);
  // A downloaded waveform wins over the one passed in, which serves when there is no address or
  // the download yields nothing.
  const original = fetchedWaveform ?? input.originalWaveformData ?? undefined;
  const master = input.masterWaveformData ?? undefined;
  // A width of 400 at a pitch of 4 gives 100 bars; an unmeasured width of 0 gives none.
  const barCount = Math.round(input.containerWidth / (input.waveBarWidth + input.waveBarGap));
  return {
    isInProgress: fetchInProgress,
    // The master sets the scale even while it is hidden, so that the original keeps its size.
    waveformMax: largestOf(master ?? original),
    masteredInterpolatedWaveformData: getInterpolatedDataPoints(barCount, master),
    originalInterpolatedWaveformData: getInterpolatedDataPoints(barCount, original),
  };
}
