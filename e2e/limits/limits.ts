/*
 * Holds the ceilings that the limit tests share, and the one check that compares a measurement
 * with its ceiling by name.
 */
import { expect } from '@playwright/test';

/** Counts, not times, so that they hold on any machine. Crossing one fails the build. */
const Limits = {
  firstScriptKilobytes: 640,
  rowsInPageOf5000: 60,
  heapWith5000Megabytes: 95,
  labelsRedrawnByTick: 2,
  rowsRedrawnByPlay: 2,
  rowsInPageOf10000Messages: 120,
  messagesRedrawnByLetterOrTick: 0,
  messagesRedrawnByArrival: 1,
  rowsInPageOf500Channels: 60,
  channelRowsRedrawnByArrival: 1,
  kilobytesKeptByVisit: 400,
  uploadMemoryGrowthMegabytes: 150,
  tenSoundsMegabytes: 120,
  fourStemsMegabytes: 300,
  fourStemsOnPhoneMegabytes: 220,
  stemMegabytesLeftBehind: 0,
  trackRowsRedrawnByTimeline: 0,
  trackRowsRedrawnByGain: 1,
  rowsInPageOf1000Releases: 60,
  redrawsOfPlayingShowcase: 0,
  redrawsOfChartLines: 0,
};

/**
 * A value equal to the limit passes. The log rounds but the check does not: 640.4 against 640
 * prints as "640 of 640" and still fails.
 */
export function expectWithinLimit(name: keyof typeof Limits, measured: number) {
  console.log(`${name}: ${Math.round(measured)} of ${Limits[name]}`);
  expect(measured, name).toBeLessThanOrEqual(Limits[name]);
}
