// Outlines on the 24 grid that several icons show, each in its own colour.

export const Microphone =
  '<rect x="9" y="2.5" width="6" height="11.5" rx="3"/><path d="M5.5 11a6.5 6.5 0 0 0 13 0M12 17.5v4M8.5 21.5h7"/>';

/**
 * The body's path starts at x 3.5 and ends at 20.5, the two ends of the ellipse (12 minus and plus
 * 8.5), so the sides meet the skin without a gap.
 */
export const Drum =
  '<ellipse cx="12" cy="12.5" rx="8.5" ry="2.5"/><path d="M3.5 12.5v6c0 1.4 3.8 2.5 8.5 2.5s8.5-1.1 8.5-2.5v-6M8 14.8v5.9M16 14.8v5.9M4.5 2.5L15 7.5M19.5 2.5L9 7.5"/>';

export const BassGuitar =
  '<path d="M11.5 9.5c-1.5-1-3.3-.5-3.8 1.2-.4 1.3-1.2 1.6-2.5 1.9-2.8.7-3.4 3.7-.5 6.7 3 2.9 6 2.3 6.7-.5.3-1.3.6-2.1 1.9-2.5 1.7-.5 2.2-2.3 1.2-3.8M9.5 14.5L18 6M6.5 15.5l2 2M17.2 5.2l2.7-2.7 1.6 1.6-2.7 2.7z"/>';

/**
 * Each stroke is centred on y 12, and they stand 4 apart from x 2 to 22.
 */
export const MirroredWaveform = '<path d="M2 10v4M6 8v8M10 3v18M14 6v12M18 8v8M22 10v4"/>';

/**
 * The page's outline stops at the left edge and at the bottom, which leaves the lower left corner
 * open for the larger sparkle.
 */
export const SparklingPage =
  '<path d="M5 11.5V5a2 2 0 0 1 2-2h8l5 5v11a2 2 0 0 1-2 2h-6.5M15 3v3.5A1.5 1.5 0 0 0 16.5 8H20M6 14.5Q6.5 17.5 9.5 18 6.5 18.5 6 21.5 5.5 18.5 2.5 18 5.5 17.5 6 14.5zM13 10.5q.3 1.7 2 2-1.7.3-2 2-.3-1.7-2-2 1.7-.3 2-2z"/>';
