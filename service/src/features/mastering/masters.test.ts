/*
 * Tests mastering from the outside: offers, purchases, revisions and stems are driven through
 * GraphQL as a member would, and judged by the answers, credit balances and the sound of the
 * files. Jobs run in the background, so a test either waits for the service to fall idle or holds
 * processing to act while a job is pending. Sounds are compared by the strength of each note of a
 * known chord.
 */
import { Alex, Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, untilIdle } from '../../testing/member';
import { Chord, aWav, decibels, fetchSamples, strengthMeter } from '../../testing/sounds';
import { Discard, upload } from '../../testing/upload';

const scene = sceneForEachTest();

const Offers = `query ($id: ID!) { prepareMasterMobileAppPurchaseWithCredits(
    assetId: $id, inAppVendorProductIds: [], inAppPurchaseServiceFailed: false, options: { style: PS2, intensity: High }) {
  defaultFormat items { type token isAvailable isFree isUnlimited isOverCompressed creditsInBalance unavailabilityReason } } }`;
const Submit = 'mutation ($token: String!) { submitMasterPurchaseWithCredits(token: $token) }';
const Group = `query ($id: ID!) { assetGroupById(assetId: $id) { id name audioStream { urlMp3 } audioInfo { format bitDepth duration }
  masterInfo { productCode versionId revisionOrdinalNumber } stemInfo { stemType } } }`;

const offersFor = async (id: string, member = scene.alex) =>
  (await member.ask(Offers, { id })).prepareMasterMobileAppPurchaseWithCredits;
const offerOf = async (id: string, type: string) =>
  (await offersFor(id)).items.find((item) => item.type === type)!;
/**
 * The whole offer is passed as variables, of which the mutation uses only `token`.
 */
const order = async (id: string, type: string) => scene.alex.ask(Submit, await offerOf(id, type));
/**
 * Reads the balance from an offer on a track that no test here orders, so looking costs nothing.
 */
const wavCredits = async () => (await offerOf('track-9', 'wav')).creditsInBalance;

/**
 * Waits for running jobs first, then gives what was made from the item without the item itself.
 * `id` should be the original's, or the original would appear among the results.
 */
async function madeFrom(id: string) {
  await untilIdle(scene.service);
  return (await scene.alex.ask(Group, { id })).assetGroupById.filter((item) => item.id !== id);
}

/**
 * Gives one strength for each note, in the order of `Chord`, measured on the first 44,100 samples
 * only.
 */
async function chordOf({ audioStream }: Awaited<ReturnType<typeof madeFrom>>[number]) {
  return Chord.map(strengthMeter((await fetchSamples(audioStream!.urlMp3)).subarray(0, 44_100)));
}

test('the offers follow from credits, existing masters and the file', async () => {
  // The wav balance isn't set and keeps its starting 3, the number that the later tests count down
  // from.
  scene.control.setCredits({ userId: Alex, mp3: 0, hdwav: 'unlimited' });
  expect(await offersFor('morning')).toMatchObject({
    defaultFormat: 'hdwav',
    items: [
      { type: 'mp3', isAvailable: false, isFree: false, token: null, unavailabilityReason: null },
      {
        type: 'wav',
        isAvailable: false,
        creditsInBalance: 3,
        token: null,
        unavailabilityReason: 'AlreadyMastered',
      },
      { type: 'hdwav', isAvailable: true, isUnlimited: true, isOverCompressed: true },
    ],
  });
});

test('a new member gets one free MP3, even with two tokens in hand', async () => {
  const robin = memberOf(scene.service, Robin);
  const ids = ['One', 'Two'].map((name) => scene.control.addItem({ userId: Robin, name }).id);
  // Both offers are made before either is used, so each one promises the free MP3.
  const [first, second] = await Promise.all(ids.map(async (id) => (await offersFor(id, robin)).items[0]));
  scene.control.holdProcessing();
  expect(first).toMatchObject({ type: 'mp3', isFree: true });
  expect(await scene.alex.refusalOf(Submit, first)).toBe('InvalidPurchaseToken');
  // The entries are awaited in order: the first token uses up the free MP3, and the second then
  // fails although it was valid when issued. Undefined means that the order was accepted.
  expect([await robin.refusalOf(Submit, first), await robin.refusalOf(Submit, second)]).toEqual([
    undefined,
    'InvalidPurchaseToken',
  ]);
});

test('each format is a real file of that format, of one version', async () => {
  const id = await upload(scene.alex, aWav({ channels: 2, sampleRate: 96_000 }));
  await untilIdle(scene.service);
  for (const type of ['mp3', 'wav', 'hdwav']) await order(id, type);
  const masters = await madeFrom(id);
  expect(
    Object.fromEntries(masters.map(({ masterInfo, audioInfo }) => [masterInfo!.productCode, audioInfo])),
  ).toEqual({
    mp3: { format: 'mp3', bitDepth: null, duration: expect.closeTo(6, 0) },
    wav: { format: 'wav', bitDepth: 16, duration: 6 },
    hdwav: { format: 'wav', bitDepth: 24, duration: 6 },
  });
  // The three formats are separate orders but must share one version id.
  expect(new Set(masters.map(({ masterInfo }) => masterInfo!.versionId)).size).toBe(1);
  // Discarding after the jobs have finished must bring nothing back: 3 credits less the one spent
  // on the wav leave 2.
  await scene.alex.ask(Discard, { ids: [] });
  expect(await wavCredits()).toBe(2);
});

test('a token serves once, and only while its terms still hold', async () => {
  const { alex, control } = scene;
  control.holdProcessing();
  control.setCredits({ userId: Alex, wav: 1 });
  // All three tokens are issued while the single credit is still there, so what fails below fails
  // at submission.
  const [first, same, other] = await Promise.all(
    ['track-1', 'track-1', 'track-2'].map((id) => offerOf(id, 'wav')),
  );
  const refusals = [];
  // One after another, as each result depends on the last: the first order takes the credit, its
  // token is then spent, the second token for track-1 meets the master being made, and track-2
  // finds 0 credits.
  for (const offer of [first, first, same, other]) refusals.push(await alex.refusalOf(Submit, offer));
  expect(refusals).toEqual([undefined, 'InvalidPurchaseToken', 'AlreadyMastered', 'NotEnoughCredits']);
  // Only the accepted order left a job; the refused ones left none.
  expect([await wavCredits(), control.pendingItems().length]).toEqual([0, 1]);
});

// The ways to spoil a job are functions because the scene is only ready inside a running test.
test.each([
  ['fails', () => scene.control.failProcessing({ step: 'Mastering' })],
  ['is discarded', () => scene.alex.ask(Discard, { ids: [] })],
  ['loses its original', () => scene.control.deleteItem({ id: 'track-1' })],
])('the credit comes back, once, when a master %s', async (_, spoil) => {
  // Holding keeps the job unfinished until it has been spoiled; a finished master would keep its
  // credit.
  scene.control.holdProcessing();
  await order('track-1', 'wav');
  expect(await wavCredits()).toBe(2);
  await spoil();
  scene.control.releaseProcessing();
  await untilIdle(scene.service);
  // A second discard tries to draw another refund: the balance must return from 2 to 3, not reach
  // 4.
  await scene.alex.ask(Discard, { ids: [] });
  expect(await wavCredits()).toBe(3);
  expect(scene.control.libraryItems().filter(({ originalId }) => originalId === 'track-1')).toEqual([]);
});

test('revisions are free, numbered, and add up their corrections', async () => {
  const id = await upload(scene.alex, aWav());
  await untilIdle(scene.service);
  await order(id, 'wav');
  for (let round = 0; round < 2; round++) {
    // Each round revises the newest master rather than the first, which is how corrections get the
    // chance to add up.
    const latest = (await madeFrom(id)).at(-1)!;
    await scene.alex.ask(
      `mutation { createMasterRevision(input: { assetId: "${latest.id}", highs: harsh }) { id } }`,
    );
  }
  const masters = await madeFrom(id);
  expect(masters.map(({ masterInfo }) => masterInfo!.revisionOrdinalNumber)).toEqual([null, 1, 2]);
  const [first, , last] = await Promise.all(masters.map(chordOf));
  // Index 2 is the chord's last note. Two rounds must lower it by about 6 dB in all; a revision
  // that forgot the one before would show only a single round's cut.
  expect(decibels(last![2]! / first![2]!)).toBeCloseTo(-6, 0);
  expect(await wavCredits()).toBe(2);
});

test('each stem holds its own part of the mix', async () => {
  const id = await upload(scene.alex, aWav());
  await untilIdle(scene.service);
  // Bass is asked for twice on purpose and must be made once, with the stems in the order of their
  // first mention.
  await scene.alex.ask(
    `mutation { createStems(input: { audioId: "${id}", stems: [Bass, Vocals, Drums, Bass] }) { id } }`,
  );
  const stems = await madeFrom(id);
  expect(stems.map(({ name }) => name)).toEqual(['Take - Bass', 'Take - Vocals', 'Take - Drums']);
  // Picks the loudest note of each stem. The stems must come out as the chord itself, so each
  // carries a different note, in the chord's order.
  const strongest = (await Promise.all(stems.map(chordOf))).map(
    (strengths) => Chord[strengths.indexOf(Math.max(...strengths))],
  );
  expect(strongest).toEqual(Chord);
});
