import { useEffect, useEffectEvent } from 'react';

/** Each is raised only by the action of its name, so loading and clearing raise none. */
export const AudioEngineActionEventName = {
  SetMasterGain: 'SetMasterGain',
  SetPositionMs: 'SetPositionMs',
  SetTrackGain: 'SetTrackGain',
  SetTrackMute: 'SetTrackMute',
  SetTrackSolo: 'SetTrackSolo',
} as const;
export type AudioEngineActionEventName = keyof typeof AudioEngineActionEventName;

type Listener = (name: AudioEngineActionEventName) => void;

const listeners = new Set<Listener>();

export const raise: Listener = (name) => listeners.forEach((listener) => listener(name));

export function useAudioEngineAllEvents(listener: Listener) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const subscription: Listener = (name) => onEvent(name);
    listeners.add(subscription);
    return () => void listeners.delete(subscription);
  }, []);
}
