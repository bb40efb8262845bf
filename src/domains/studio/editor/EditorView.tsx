/*
 * Lays out a loaded project: track headers on the left, the timeline with its tracks and playhead
 * on the right, the playback bar below. Tracks and playback state come from the store, scroll
 * state from `useEditorTimelineScroll`. One gesture detector wraps the whole timeline column, and
 * the ruler and tracks share one `visibleStartTime`, so they move together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { palette, spacing, useComponentSize } from '#/designsystem';
import { ActionBar } from './ActionBar';
import { TRACK_VIEW_BORDER_WIDTH } from './constants';
import { CurrentTimeView } from './timeline/CurrentTimeView';
import { Playhead } from './timeline/Playhead';
import { TimelineView } from './timeline/TimelineView';
import { useEditorTimelineScroll } from './timeline/useEditorTimelineScroll';
import { TrackInfoView } from './tracks/TrackInfoView';
import { TrackView } from './tracks/TrackView';
import type { StudioEditorScreenStore } from './useStudioEditorScreenStore';

/**
 * The column keeps this margin on both sides, and the headers' right padding is smaller by the
 * same amount, so the gap between the two still adds up to `spacing.xs`.
 */
const TimelineMargin = TRACK_VIEW_BORDER_WIDTH + 1;

export function EditorView({ store }: { store: StudioEditorScreenStore }) {
  const { maxDurationInMs, tracks, masterGain, isPlaying } = store.state;
  const { audioEngineActions } = store.actions;
  // The width of the timeline column alone, without the headers. It is measured by `onLayout`, so
  // it arrives after the first layout.
  const [{ width }, onTimelineLayout] = useComponentSize();
  const { gestures, currentTime, playheadPosition, visibleStartTime, disableAutoFollow, enableAutoFollow } =
    useEditorTimelineScroll({ maxDurationInMs, timelineVisibleWidth: width });

  // Following stays off after a tap, and the reset button of the action bar turns it on again.
  function seek(positionMs: number) {
    // First, so that the view doesn't follow the new position for a frame.
    disableAutoFollow();
    audioEngineActions.setPositionMs(positionMs);
  }

  // Headers and tracks are two separate columns that line up only because both map the same
  // `tracks` with the same gap, so a height changed in one must change in the other. `touchAction`
  // leaves vertical panning on the web to the scroll view, and `collapsable={false}` keeps a
  // native view for the gestures.
  return (
    <View style={styles.body}>
      <ScrollView>
        <View style={styles.scene}>
          <View style={styles.headers}>
            <CurrentTimeView currentTime={currentTime} />
            {tracks.map((track) => (
              <TrackInfoView key={track.id} track={track} audioEngineActions={audioEngineActions} />
            ))}
          </View>
          <GestureDetector gesture={gestures} touchAction="pan-y">
            <View
              testID="timeline-column"
              collapsable={false}
              onLayout={onTimelineLayout}
              style={styles.timeline}
            >
              <TimelineView
                visibleStartTime={visibleStartTime}
                onTapOnPosition={seek}
                currentTime={currentTime}
                maxDurationInMs={maxDurationInMs}
              />
              {tracks.map((track) => (
                <TrackView
                  key={track.id}
                  track={track}
                  visibleStartTime={visibleStartTime}
                  maxDurationInMs={maxDurationInMs}
                />
              ))}
              <Playhead playheadPosition={playheadPosition} />
            </View>
          </GestureDetector>
        </View>
      </ScrollView>
      <ActionBar
        masterGain={masterGain}
        isPlaying={isPlaying}
        audioEngineActions={audioEngineActions}
        onResetPosition={enableAutoFollow}
      />
    </View>
  );
}

/**
 * The headers take a fifth of the width within limits: 20% of 400 is 80, so they get 150; 20% of
 * 1500 is 300, so they get 250.
 */
const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: spacing.sm },
  scene: { flexDirection: 'row', overflow: 'hidden', backgroundColor: palette.neutral[1000] },
  // Opaque and on top, to hide a playhead that lies before the visible stretch.
  headers: {
    width: '20%',
    minWidth: 150,
    maxWidth: 250,
    zIndex: 1,
    gap: spacing.xs,
    paddingRight: spacing.xs - TimelineMargin,
    backgroundColor: palette.neutral[1000],
  },
  timeline: { flex: 1, gap: spacing.xs, marginHorizontal: TimelineMargin },
});
