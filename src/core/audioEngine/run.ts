import { outputLatencyOf, ReactionFrames, startPlayback } from '#/platform/audioContext';
import type { AudioBuffer, AudioContext, GainNode } from '#/platform/audioContext/types';

/**
 * Every change of level is a glide with this time constant: too slow to click, and 99 % done after 8 ms.
 * That is within 20 ms also for a press that just misses the output's buffer of 12.
 */
const GlideSeconds = 0.0018;
const FadeOutSeconds = 10 * GlideSeconds;
/** By then a stopped run has faded out, also through a slow output. */
export const SilentAfterMs = 150;

const FirstLeadSeconds = 0.04;
const RenderQuantumFrames = 128;

type Plan<Key> = {
  buffers: ReadonlyMap<Key, AudioBuffer>;
  fromSeconds: number;
  levelOf: (key: Key) => number;
  /** The clip whose end is the end of the run. */
  leader: Key | undefined;
  onEnded: () => void;
};

/** One uninterrupted stretch of playing. All clips run from the same frame, the silent ones too. */
export type Run = { position(): number; applyLevels(): void; stop(): void };

export function startRun<Key>(context: AudioContext, plan: Plan<Key>, leadSeconds = FirstLeadSeconds): Run {
  const { sampleRate } = context;
  const fromFrame = Math.round(plan.fromSeconds * sampleRate);
  const atFrame = Math.ceil((context.currentTime + leadSeconds) * sampleRate);
  const startTime = atFrame / sampleRate;

  const voices = Array.from(plan.buffers, ([key, buffer]) => {
    const output = context.createGain();
    output.gain.value = 0;
    output.connect(context.destination);
    const onEnded = key === plan.leader ? plan.onEnded : undefined;
    return { key, output, stop: startPlayback(context, { buffer, output, fromFrame, atFrame, onEnded }) };
  });

  function glide(levelOf: (key: Key) => number) {
    const time = Math.max(context.currentTime + ReactionFrames / sampleRate, startTime);
    for (const { key, output } of voices) glideTo(output, levelOf(key), time);
  }

  const run: Run = {
    position: () =>
      plan.fromSeconds + Math.max(context.currentTime - outputLatencyOf(context) - startTime, 0),
    applyLevels: () => glide(plan.levelOf),
    stop() {
      glide(() => 0);
      const stopTime = context.currentTime + FadeOutSeconds;
      for (const voice of voices) voice.stop(stopTime);
      setTimeout(() => voices.forEach((voice) => voice.output.disconnect()), SilentAfterMs);
    },
  };

  // A clip scheduled after its time would start late and stay behind the others.
  if (context.currentTime * sampleRate + RenderQuantumFrames > atFrame) {
    run.stop();
    return startRun(context, plan, leadSeconds * 2);
  }
  run.applyLevels();
  return run;
}

function glideTo({ gain }: GainNode, level: number, time: number) {
  // Two glides can be asked for the same moment; the later wish holds.
  gain.cancelScheduledValues(time);
  gain.setTargetAtTime(level, time, GlideSeconds);
}
