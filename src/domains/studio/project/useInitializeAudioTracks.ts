import { useEffect, useEffectEvent, useState } from 'react';
import { dirnameFromPath } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { fileNameOf, useAudioEngineActions, type AudioEngineActions } from '../engine';

type Input = {
  audioUris?: string[];
  streamUrl?: string;
  originalSession?: string | null;
  /** The user has changed the mix since the editor opened, saved or not. */
  wasEdited?: boolean;
  /** Told of a stem that the engine could not read. */
  onUnreadableStem?: () => void;
};

/** The run that filled the one shared engine last. Only it may go on adding to the engine, or clear it. */
let owner: symbol | undefined;

const report = (error: unknown) =>
  log.error('useInitializeAudioTracks', EventIds.StudioEditorInitAudioError, error);

async function fill(engine: AudioEngineActions, { audioUris = [], originalSession }: Input, run: symbol) {
  engine.clearSession();
  if (!audioUris[0]) return;
  engine.setDataDirectory(dirnameFromPath(audioUris[0]));
  if (originalSession) {
    try {
      return await engine.loadSession(originalSession);
    } catch (error) {
      if (owner !== run) return;
      // A mix that can't be read must not lock its song away for good.
      report(error);
      engine.clearSession();
    }
  }
  await Promise.all(audioUris.map((uri) => engine.addTrack(fileNameOf(uri))));
}

const takeOver = async (engine: AudioEngineActions, session: string) => engine.loadSession(session);

/** A record that comes again, after a save or a rename, leaves the user's mix alone. */
export function useInitializeAudioTracks(input: Input) {
  const engine = useAudioEngineActions();
  const [filled, setFilled] = useState<{ session: Input['originalSession']; error?: unknown }>();
  const canStart = Boolean(input.streamUrl && input.audioUris);

  const start = useEffectEvent((run: symbol) => {
    const session = input.originalSession;
    return fill(engine, input, run).then(
      () => {
        if (owner === run) setFilled({ session });
      },
      (error: unknown) => {
        if (owner !== run) return;
        report(error);
        setFilled({ session, error });
        input.onUnreadableStem?.();
      },
    );
  });

  useEffect(() => {
    if (!canStart) return;
    const run = (owner = Symbol());
    void start(run);
    return () => {
      if (owner !== run) return;
      owner = undefined;
      engine.pause();
      engine.clearSession();
    };
  }, [canStart, engine]);

  // The remembered record comes first, and the backend's may then bring a mix that another device has saved.
  const isOutdated = filled && !filled.error && !input.wasEdited && filled.session !== input.originalSession;
  const newerSession = isOutdated ? input.originalSession : undefined;
  useEffect(() => {
    if (newerSession) takeOver(engine, newerSession).catch(report);
  }, [newerSession, engine]);

  return { isLoading: !filled, error: filled?.error };
}
