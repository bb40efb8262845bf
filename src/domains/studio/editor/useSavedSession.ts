/*
 * Knows whether the mix has unsaved edits, and saves it. Engine events count the edits, `save`
 * takes a snapshot of the session and queues the request, and the status turns to saved only if
 * the count has not moved meanwhile.
 */
import { useApolloClient } from '@apollo/client/react';
import { useId, useRef, useState } from 'react';
import { createQueue } from '#/foundation/async';
import { runMutation, useIsMutationRunning } from '#/identity';
import {
  AudioEngineActionEventName,
  engineFailureText,
  useAudioEngineActions,
  useAudioEngineAllEvents,
  withFailureToast,
} from '../engine';
import { tellIfDeleted } from '../project';
import { SaveStudioEditorScreenSessionMutation } from './editor.generated';

/**
 * Other engine events leave the project's status as it is.
 */
export const AudioEngineEventTypesForUnsavedProjects: AudioEngineActionEventName[] = [
  AudioEngineActionEventName.SetMasterGain,
  AudioEngineActionEventName.SetPositionMs,
  AudioEngineActionEventName.SetTrackGain,
  AudioEngineActionEventName.SetTrackMute,
  AudioEngineActionEventName.SetTrackSolo,
];

export function useSavedSession(projectId: string) {
  const client = useApolloClient();
  const engine = useAudioEngineActions();
  // `saved` is kept apart from `untouched`, so `wasEdited` stays true after a save.
  const [status, setStatus] = useState<'untouched' | 'unsaved' | 'saved'>('untouched');
  // Two requests under way could arrive in the wrong order, and the older mix would be kept.
  const [inOrder] = useState(createQueue);
  // A ref, since `save` has to read the latest count after its await, where a state value would
  // still be the old one.
  const editCount = useRef(0);
  // Unique to this use of the hook, so `isSaving` follows its own requests.
  const key = `saveStudioProject:${useId()}`;

  useAudioEngineAllEvents((name) => {
    if (!AudioEngineEventTypesForUnsavedProjects.includes(name)) return;
    editCount.current += 1;
    setStatus('unsaved');
  });

  const send = (session: string) =>
    runMutation({
      key,
      run: () =>
        tellIfDeleted(
          client,
          projectId,
          client.mutate({
            mutation: SaveStudioEditorScreenSessionMutation,
            variables: { id: projectId, input: { content: { session } } },
          }),
        ),
      failure: (error) => ({ toast: engineFailureText(error) }),
    });

  /** True when nothing is left unsaved: the request succeeded, and no edit has overtaken it. */
  async function save() {
    // If the count is 3 here and an edit makes it 4 during the request, `save` gives false and the
    // project stays unsaved.
    const savedEditCount = editCount.current;
    // Taken now, since by its turn the engine may hold another project.
    const session = withFailureToast(engine.getSession);
    // Without a session nothing is sent, and the status stays as it was.
    if (session === undefined) return false;
    const isSaved = (await inOrder(() => send(session))) && editCount.current === savedEditCount;
    if (isSaved) setStatus('saved');
    return isSaved;
  }

  return {
    isUnsaved: status === 'unsaved',
    wasEdited: status !== 'untouched',
    isSaving: useIsMutationRunning(key),
    save,
  };
}
