/*
 * Checks the path from the engine's mix to the screen and back. Engine track states become
 * coloured rows, the action bar's unmute runs against the real engine store, and an engine call
 * that throws must end as a readable toast. The master gain cases share that one store, so each
 * loads its own session before it draws anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NotificationProvider, palette } from '#/designsystem';
import {
  aStudioProject,
  aStudioProjectAudioAsset,
  aStudioProjectContent,
} from '#/devtools/schemaMocks.generated';
import { useAudioEngineActions, useAudioEngineState } from '../engine';
import { audioEngineActions } from '../engine/actions';
import { writeSession } from '../engine/session';
import { audioEngineStore } from '../engine/state';
import { anAudioEngineActions, aTrackState } from '../engine/stories/mocks';
import { ActionBar } from './ActionBar';
import { aTrack } from './stories/trackMocks';
import { toStudioTracks } from './tracks/studioTracks';
import { TrackInfoView } from './tracks/TrackInfoView';

const Gray = palette.neutral[600];
const assets = (['Vocals', 'Drums', 'Bass'] as const).map((type) =>
  aStudioProjectAudioAsset({ id: type, type }),
);
const project = aStudioProject({ content: aStudioProjectContent({ assets }) });

// A track without an engine entry counts as audible, so the empty list gives three stem colours. A
// row is gray when it is muted or when a track other than itself is soloed, which with two solos
// holds for all three.
test.each([
  [[], ['#F391B7', '#5DA5F0', '#AA8EEE']],
  [[{ id: 'Drums', mute: true }], ['#F391B7', Gray, '#AA8EEE']],
  [[{ id: 'Drums', solo: true }], [Gray, '#5DA5F0', Gray]],
  [
    [
      { id: 'Drums', solo: true },
      { id: 'Bass', solo: true },
    ],
    [Gray, Gray, Gray],
  ],
])('with the engine tracks %j the rows are %j', (tracks, colors) => {
  const rows = toStudioTracks(
    project,
    tracks.map((track) => aTrackState(track)),
  );
  expect(rows.map(({ color }) => color)).toEqual(colors);
});

const Bar = () => (
  <ActionBar
    masterGain={useAudioEngineState(({ masterGain }) => masterGain)}
    isPlaying={false}
    audioEngineActions={useAudioEngineActions()}
  />
);
/**
 * Returns the step without running it, so the label is looked up on whatever is drawn when its
 * turn comes.
 */
const press = (name: string) => () => fireEvent.press(screen.getByLabelText(name));
const dragTo = (gain: number) => () => act(() => audioEngineActions.setMasterGain(gain));
/**
 * Unmounting drops the bar's component state, so the gain to restore has to survive outside of it.
 */
function drawAnew() {
  screen.unmount();
  render(<Bar />);
}

// A drag to 0 goes back to the loaded 0.8 and not to the 0.3 passed on the way, while a mute goes
// back to the 0.3 it was pressed at. A session saved at 0 has no earlier gain and ends at 1.
test.each([
  ['saved muted', 0, [], 1],
  ['muted at 0.3', 0.8, [dragTo(0.3), press('Mute')], 0.3],
  ['dragged to silence', 0.8, [dragTo(0.3), dragTo(0)], 0.8],
  ['muted before a save', 0.8, [dragTo(0.3), press('Mute'), drawAnew], 0.3],
  ['dragged to silence before a save', 0.8, [dragTo(0), drawAnew], 0.8],
])('the master gain, %s, is unmuted to where it was', async (_, masterGain, steps, restored) => {
  await audioEngineActions.loadSession(writeSession({ masterGain, positionMs: 0, tracks: [] }));
  render(<Bar />);
  for (const step of steps) step();
  // Also proves that the bar shows itself as muted, since the lookup throws when no such label is
  // drawn.
  press('Unmute')();
  expect(audioEngineStore.getState().masterGain).toBe(restored);
});

test.each([
  ['Not supported on web', 'Use desktop app to unlock features'],
  ['Anything else', 'Oops! Something went wrong'],
])('an engine that throws "%s" is told as "%s"', (message, text) => {
  const engine = anAudioEngineActions({
    setTrackSolo() {
      throw new Error(message);
    },
  });
  render(
    <>
      <TrackInfoView track={aTrack()} audioEngineActions={engine} />
      <NotificationProvider />
    </>,
  );
  fireEvent.press(screen.getByLabelText('Solo'));
  expect(screen.getByText(text)).toBeOnTheScreen();
});
