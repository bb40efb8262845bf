import type { TestService } from '../../service/src/testing';
import { expect, test } from '../support/test';
import { aWavFile } from '../support/transfers';
import { namelessControls } from '../support/controls';
import { createWalker } from './walker';

// More and longer walks: WALKS=40 MOVES=200 SEED=100 npx playwright test e2e/randomWalk
const Walks = Number(process.env.WALKS ?? 4);
const Moves = Number(process.env.MOVES ?? 40);
const FirstSeed = Number(process.env.SEED ?? 0);
const MovesPerOuting = 40;

const Starts = [
  '/library',
  '/messages/demo-band',
  '/releases',
  '/channels',
  '/library/folder/demos',
  '/messages/to?allowInvitePhoneContacts=true',
  '/releases/earnings',
  '/messages/alex-ann',
  '/account/settings',
];

/** A request that the walk itself broke, by a cut or a reload, is rightly logged as an error and so reported. */
const unexplainedReports = ({ control }: TestService) =>
  control
    .crashReports()
    .map(({ unhandled, exceptions }) => ({ unhandled, text: JSON.stringify(exceptions) }))
    .filter(({ unhandled, text }) => unhandled || !text.includes('Failed to fetch'));

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

for (let seed = FirstSeed; seed < FirstSeed + Walks; seed++) {
  const start = Starts[seed % Starts.length]!;

  test(`walk ${seed} from ${start} meets no crash, no dead end and no nameless control`, async ({
    page,
    context,
    service,
    openSignedIn,
    pageErrors,
  }) => {
    test.setTimeout(120_000 + Moves * 3000);
    service.control.configure({ pace: 0.1 });
    const walker = createWalker(page, seed);
    const browser = await context.newCDPSession(page);
    const file = aWavFile(service, 'Take.wav');
    // By then the walk may have left the page that asked.
    page.on('filechooser', (chooser) => chooser.setFiles(file).catch(() => {}));
    page.on('popup', (popup) => popup.close().catch(() => {}));
    await openSignedIn(start);
    await page.getByRole('heading').first().waitFor();

    try {
      for (let move = 1; move <= Moves; move++) {
        await walker.move();
        expect(pageErrors, 'uncaught errors').toEqual([]);
        expect(await namelessControls(browser), 'controls without a name').toEqual([]);
        if (move % MovesPerOuting === 0 || move === Moves) await walker.goHome();
        expect(unexplainedReports(service), 'crash reports').toEqual([]);
      }
    } catch (error) {
      console.log(`The last moves of walk ${seed}:\n${walker.trail.slice(-20).join('\n')}`);
      throw error;
    }
  });
}
