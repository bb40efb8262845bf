/*
 * Tests releases, their reviews, the figures and the payouts through a running service. Operations
 * go in as GraphQL, as a member's device would send them, while the scene's control reads the
 * state behind them and steers the pace, the reviews and the failures. Small helpers build the
 * recurring mutations, and two of the tests carry on with a second service started from a copy of
 * the stored state.
 */
import { cpSync } from 'node:fs';
import { join } from 'node:path';
import { startService } from '../../server';
import { Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, until } from '../../testing/member';

const scene = sceneForEachTest();

const draftOf = (...ids: string[]) =>
  `mutation { createReleaseDraft(input: { assets: [${ids.map((id) => `{ libraryAssetId: "${id}", libraryType: Audio }`).join()}] }) { releaseDraftId } }`;
const save = (id: string, input: string) =>
  `mutation { saveReleaseEdition(id: "${id}", input: { ${input} }) { title } }`;
const submit = (id: string) => `mutation { submitReleaseEdition(id: "${id}") { id } }`;
const act = (name: string, id: string) => `mutation { ${name}(id: "${id}") { listItem { id } } }`;
const held = (id: string) => scene.control.releases().find((release) => release.id === id);
/**
 * Undefined when the library has no such item, which the exact checks for true and false below
 * would catch.
 */
const isReleased = (id: string) => scene.control.libraryItems().find((item) => item.id === id)?.isReleased;

/**
 * Takes one library track from draft to submission and returns the release's id. The cover must be
 * saved before the release is submitted.
 */
async function submitTrack(trackId: string) {
  const { releaseDraftId: id } = (await scene.alex.ask(draftOf(trackId))).createReleaseDraft;
  await scene.alex.ask(save(id, 'coverSeed: "a"'));
  await scene.alex.ask(submit(id));
  return id;
}

/** What lies on the disk now is what a kill would leave. */
function startAsAfterKill() {
  // The first service is still running, so the copy gets a folder of its own and the two don't
  // write to the same file.
  const dataDir = join(scene.service.dataDir, 'restarted');
  cpSync(join(scene.service.dataDir, 'state.json'), join(dataDir, 'state.json'));
  return startService({ dataDir });
}

test('the demonstration holds 45 releases, in every state', () => {
  const releases = scene.control.releases();
  expect(new Set(releases.map(({ id }) => id)).size).toBe(45);
  // Ten is the number of values that uiStateOf can return: five states that pass through
  // unchanged, and 'Released', which splits into five.
  expect(new Set(releases.map(({ releaseUIState }) => releaseUIState)).size).toBe(10);
});

// Each row pairs an operation with the refusal it must meet. The 101 equal ids are duplicates too,
// but requireAddable counts before it compares, so the limit of 100 is what they run into.
test.each([
  [draftOf('morning', 'morning-master'), 'DistributionDuplicateMasterOrOriginalAsset'],
  [draftOf('released-song'), 'TrackReuseError'],
  [draftOf(...Array.from({ length: 101 }, () => 'track-1')), 'MaxAllowedAssetsPerRelease'],
  [
    'mutation { createDspReleaseMigration(input: { url: "https://example.com/album/1" }) { draftId } }',
    'InvalidDspReleaseUrl',
  ],
  ['mutation { deleteRelease(id: "golden-hour") }', 'Forbidden'],
  ['mutation { editReleaseLive(releaseId: "neon-rain") { revisionId } }', 'Forbidden'],
  [act('pauseReleaseV2', 'rough-draft'), 'Forbidden'],
  [act('resumeReleaseV2', 'basement-tapes-vol-2'), 'ResumeDistributionNotAllowed'],
  [act('cancelReleaseReviewV2', 'golden-hour'), 'Forbidden'],
  [save('golden-hour', 'title: "x"'), 'ReleaseNotEditable'],
  [save('paper-lanterns', 'title: "x"'), 'ReleaseNotEditable'],
  [save('low-light-revision', 'tracks: []'), 'ReleaseNotEditable'],
  [save('rough-draft', 'title: "x", coverSeed: "\\"><script>"'), 'InvalidCover'],
  [submit('untitled'), 'ReleaseIncomplete'],
])('%#: is refused, and changes nothing', async (operation, refusal) => {
  // The whole list is compared, so a change to another release than the one addressed would fail
  // the test too.
  const before = scene.control.releases();
  expect(await scene.alex.refusalOf(operation)).toBe(refusal);
  expect(scene.control.releases()).toEqual(before);
});

test('another member can neither see nor touch a release', async () => {
  const robin = memberOf(scene.service, Robin);
  for (const operation of [
    '{ releaseListItem(id: "golden-hour") { id } }',
    '{ releaseEdition(id: "low-light-revision") { title } }',
    'mutation { deleteRelease(id: "rough-draft") }',
  ])
    expect(await robin.refusalOf(operation)).toBe('ReleaseNotFound');
  // Figures are not refused to a stranger: the UPC of somebody else's release simply counts no
  // streams.
  const stats = `{ trendsReleaseTopStats(input: { upc: "${held('golden-hour')!.upc}", timePeriod: Year }) { streams } }`;
  expect((await robin.ask(stats)).trendsReleaseTopStats.streams).toBe(0);
});

test('a track reads as released from the approval until its release is deleted', async () => {
  const id = await submitTrack('morning-master');
  await until(() => held(id)?.releaseUIState === 'Released');
  expect(isReleased('morning-master')).toBe(true);
  // A release in the stores can't be deleted, so it has to be paused first. The track stays marked
  // as released until the deletion.
  await scene.alex.ask(act('pauseReleaseV2', id));
  await scene.alex.ask(`mutation { deleteRelease(id: "${id}") }`);
  expect(isReleased('morning-master')).toBe(false);
});

// The cancelled review began before the interrupted one. Had it survived the restart, it would
// have ended first, so finding a draft once the later one is released shows that it is gone.
test('a cancelled review never ends, and one that a restart interrupts does', async () => {
  scene.control.configure({ pace: 0.1 });
  const cancelled = await submitTrack('track-1');
  await scene.alex.ask(act('cancelReleaseReviewV2', cancelled));
  const interrupted = await submitTrack('track-2');
  const { control, close } = await startAsAfterKill();
  const stateOf = (id: string) => control.releases().find((release) => release.id === id)?.releaseUIState;
  // The second service is closed even if the wait fails, as the scene doesn't know about it.
  await until(() => stateOf(interrupted) === 'Released').finally(close);
  expect(stateOf(cancelled)).toBe('Draft');
}, 30_000);

test('the changes to a live release only count once they are approved', async () => {
  scene.control.configure({ pace: 1 });
  await scene.alex.ask(save('low-light-revision', 'title: "Low Light (Remastered)"'));
  await scene.alex.ask(submit('low-light-revision'));
  // An issue makes this a rejection. It touches only the revision, so the live release must keep
  // its old title. The second ending, without an issue, approves the same changes and removes the
  // revision.
  scene.control.endReview({ id: 'low-light', issue: 'The title is misspelt.' });
  expect(held('low-light')).toMatchObject({ title: 'Low Light', releaseUIState: 'ReleasedEditedRejected' });
  await scene.alex.ask(submit('low-light-revision'));
  scene.control.endReview({ id: 'low-light' });
  expect(held('low-light')).toMatchObject({ title: 'Low Light (Remastered)', revision: undefined });
});

test.each([
  ['Week', 8],
  ['Month', 31],
  ['Quarter', 13],
  ['Year', 13],
])('the figures of a %s add up across the screens', async (period, points) => {
  const { upc } = held('city-of-glass')!;
  // The alias gives the history's count the name streams, so that total can add up its rows like
  // the others. A count of 99 leaves room for the 45 releases of the demonstration; a shorter list
  // could not add up to the overall figure.
  const figures = await scene.alex.ask(`{
    trendsTopTrends(input: { timePeriod: ${period} }) { streams }
    trendsTopReleasesEnhanced(input: { timePeriod: ${period}, count: 99 }) { upc streams }
    trendsReleaseTopStats(input: { timePeriod: ${period}, upc: "${upc}" }) { streams }
    trendsReleaseTracksStats(input: { timePeriod: ${period}, upc: "${upc}" }) { items { streams } }
    trendsAdvancedHistory(input: { timePeriod: ${period}, upcs: ["${upc}"], view: Streams, countries: [], groupBy: Release }) { items { trends { streams: count } } }
  }`);
  const total = (rows: object[]) => rows.reduce((sum, row) => sum + (row as { streams: number }).streams, 0);
  const { streams } = figures.trendsReleaseTopStats;
  const history = figures.trendsAdvancedHistory.items[0]!.trends;
  // Without this check, figures that are all zero would agree with each other and pass.
  expect(streams).toBeGreaterThan(0);
  expect(history).toHaveLength(points);
  expect([total(history), total(figures.trendsReleaseTracksStats.items)]).toEqual([streams, streams]);
  expect(figures.trendsTopReleasesEnhanced).toContainEqual({ upc, streams });
  expect(total(figures.trendsTopReleasesEnhanced)).toBe(figures.trendsTopTrends.streams);
});

// The amount is the whole balance, so there is enough for one payout but not for two.
test('of two devices that withdraw the balance at once, one is paid', async () => {
  const payout = 'mutation { createRoyaltiesPayoutRequest(input: { amount: 1284.37, currencyCode: "USD" }) }';
  const refusals = await Promise.all([
    scene.alex.refusalOf(payout),
    memberOf(scene.service).refusalOf(payout),
  ]);
  // The request that is paid has no refusal. Which of the two that is may vary, so the empty one
  // is filtered out instead of checking by position.
  expect(refusals.filter(Boolean)).toEqual(['InsufficientFunds']);
  expect(scene.control.wallet({}).balanceCents).toBe(0);
  expect(await scene.alex.refusalOf(payout.replace('1284.37', '-5'))).toBe('PayoutMustBeGreaterThanZero');
});

test('a payout whose answer was lost is made once, also when the service restarts before it is sent again', async () => {
  const name = 'createRoyaltiesPayoutRequest';
  const payout = `mutation ${name} { ${name}(input: { amount: 100, currencyCode: "USD" }) }`;
  // Both attempts carry the same correlation id; it is what marks the second as a repeat and not
  // as a new payout.
  const headers = { 'X-CorrelationId': 'one-press' };
  // The payout is made but its answer is dropped, so to the member it looks like a failure.
  scene.control.fail({ name, loseAnswer: true });
  await expect(scene.alex.ask(payout, {}, headers)).rejects.toThrow();

  const restarted = await startAsAfterKill();
  const answer = await memberOf(restarted).ask(payout, {}, headers).finally(restarted.close);
  // From 128,437 cents one payout of 100 dollars leaves 118,437. A second one would leave 108,437.
  expect([answer, restarted.control.wallet({}).balanceCents]).toEqual([{ [name]: true }, 118_437]);
});

test('a release that is submitted again, because the answer was lost, is simply in review', async () => {
  scene.control.configure({ pace: 1 });
  // submitTrack has already submitted the release, so this is the second submission. No refusal
  // means that it was accepted quietly.
  expect(await scene.alex.refusalOf(submit(await submitTrack('track-1')))).toBeUndefined();
});
