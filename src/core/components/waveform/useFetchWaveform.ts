/*
 * Downloads a waveform and keeps the answer together with its address. The hook compares that
 * address with the current one on each render, so a new address counts as loading at once and an
 * old waveform is not shown for it.
 */
import { useEffect, useState } from 'react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import type { WaveformData } from './geometry';

async function fetchWaveform(url: string) {
  try {
    const file = (await (await fetch(url)).json()) as { outputWavform?: unknown } | null;
    // JSON without the expected array gives undefined quietly; only a thrown error is logged and
    // shown.
    return Array.isArray(file?.outputWavform) ? (file.outputWavform as WaveformData) : undefined;
  } catch (error) {
    log.error('Failed to fetch waveform data', EventIds.WaveformFetchError, error);
    showFailure();
    return undefined;
  }
}

export function useFetchWaveform(url?: string | null) {
  const [answer, setAnswer] = useState<{ url: string; waveform?: WaveformData }>();

  useEffect(() => {
    if (!url) return undefined;
    // Cleared when the address changes or the component goes, so a late answer cannot replace a
    // newer one.
    let isWanted = true;
    void fetchWaveform(url).then((waveform) => isWanted && setAnswer({ url, waveform }));
    return () => void (isWanted = false);
  }, [url]);

  const isAnswered = !!url && answer?.url === url;
  return { fetchInProgress: !!url && !isAnswered, fetchedWaveform: isAnswered ? answer.waveform : undefined };
}
