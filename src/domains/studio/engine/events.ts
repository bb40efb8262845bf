import { useEffect, useEffectEvent } from 'react';
import { createEmitter } from '#/foundation/events/createEmitter';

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

const actionEvents = createEmitter<AudioEngineActionEventName>();

export const raise = actionEvents.emit;

export function useAudioEngineAllEvents(listener: Listener) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => actionEvents.listen((name) => onEvent(name)), []);
}
