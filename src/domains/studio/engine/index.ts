export { useAudioEngineActions, type AudioEngineActions } from './actions';
export { AudioEngineActionEventName, useAudioEngineAllEvents } from './events';
export { engineFailureText, fileNameOf, withFailureToast } from './helpers';
export { useAudioEngineState, type AudioEngineTrackState } from './state';
export { useAnimatedPosition } from './useAnimatedPosition';
