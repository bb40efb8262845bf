export const PLAYBACK_TIMELINE_HEIGHT = 40;
export const SCENE_VIEW_ROW_HEIGHT = 80;
export const TRACK_VIEW_BORDER_WIDTH = 1;

export const WAVEFORM_BARS_PER_SECOND = 8;
export const WAVEFORM_BAR_WIDTH = 2;
export const WAVEFORM_BAR_GAP = 2;

/** Every view draws a time at `(time - visibleStartTime) * WIDTH_PER_SECOND` from the timeline column's left edge. */
export const WIDTH_PER_SECOND = WAVEFORM_BARS_PER_SECOND * (WAVEFORM_BAR_WIDTH + WAVEFORM_BAR_GAP);
