/*
 * Records what is redrawn while a track plays in the full player, and accepts nothing but labels.
 * One stretch of playback passes unrecorded, so that opening the player does not count.
 */
import { openFullPlayer, playTrack, shownPosition } from '../player/player';
import { watchRedraws } from '../support/redraws';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('while a track plays, only its time labels are redrawn', async ({ page, openSignedIn }) => {
  const redrawnBy = await watchRedraws(page);
  const twoSeconds = async () => {
    const start = await shownPosition(page);
    await expect.poll(() => shownPosition(page), { intervals: [100] }).toBeGreaterThan(start + 1);
  };
  await openSignedIn();
  await playTrack(page, 1);
  const player = await openFullPlayer(page);
  await expect(player.getByText('WAV')).toBeVisible();
  await twoSeconds();

  const redraws = await redrawnBy(twoSeconds);
  // A redraw is named by its first test id, or by its text without one, so unlabelled elements
  // still show up in the check below.
  const places = [...new Set(redraws.map(({ testIds, text }) => testIds[0] ?? text))];
  expect(places).toContain('playbackPosition-label');
  expectWithinLimit('labelsRedrawnByTick', places.length);
  expect(places.filter((place) => !place.endsWith('-label'))).toEqual([]);
});
