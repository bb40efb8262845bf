import type { TestService } from '../../service/src/testing';
import { expect, test } from '../support/test';
import { aWavFile } from '../support/transfers';
import { namelessControls } from '../support/controls';
import { createMembers } from './members';
import { createWalker } from './walker';

// More and longer walks: WALKS=40 MOVES=200 SEED=100 npx playwright test e2e/randomWalk
const Walks = Number(process.env.WALKS ?? 4);
const Moves = Number(process.env.MOVES ?? 40);
const FirstSeed = Number(process.env.SEED ?? 0);
const MovesPerOuting = 40;
/** Of each outing. The rest are a newcomer's. */
const MovesOfAlex = 32;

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

/** Rightly logged as errors, and so reported. */
const Explanations = [
  // The walk itself broke a request, by a cut, a reload or an ended session.
  'Failed to fetch',
  'MAX_RETRIES',
  'Auth - Failed to refresh token',
  'getAccessToken called but user is not authenticated',
  // It pressed the demonstration before that had loaded, wanted a folder in "Archive", or invited a friend.
  '[AB Player Empty state] Not initialized',
  'SubFoldersNotAllowed',
  'NetworkAlreadyConnected',
];
const isExplained = (text: string) => Explanations.some((each) => text.includes(each));

/** The report of a logged error without a cause says only "unknown error", so there the log's record counts. */
const unexplainedReports = ({ control }: TestService) => [
  ...control
    .crashReports()
    .map(({ unhandled, exceptions }) => ({ unhandled, text: JSON.stringify(exceptions) }))
    .filter(({ unhandled, text }) => unhandled || !(isExplained(text) || text.includes('"unknown error"'))),
  ...control
    .logs()
    .filter((record) => record.level === 'ERROR' && !record.error && !isExplained(JSON.stringify(record))),
];

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

for (let seed = FirstSeed; seed < FirstSeed + Walks; seed++) {
  const start = Starts[seed % Starts.length]!;

  test(`walk ${seed} from ${start} meets no crash, no dead end, no nameless control and nothing of the member before`, async ({
    page,
    context,
    service,
    openSignedIn,
    pageErrors,
  }) => {
    test.setTimeout(120_000 + Moves * 3000);
    service.control.configure({ pace: 0.1 });
    if (seed % 3 === 2) await page.setViewportSize({ width: 320, height: 568 });
    const members = createMembers(page, service);
    const walker = createWalker(page, seed, members.tapPush);
    const browser = await context.newCDPSession(page);
    const file = aWavFile(service, 'Take.wav');
    // By then the walk may have left the page that asked.
    page.on('filechooser', (chooser) => chooser.setFiles(file).catch(() => {}));
    await openSignedIn(start);
    await page.getByRole('heading').first().waitFor();

    async function changeMember(logsOut: boolean) {
      await walker.goOnline();
      walker.trail.push(logsOut ? 'log out' : 'the session is ended from outside');
      await (logsOut ? members.logOut(() => walker.goHome()) : members.endSession());
      await members.signInNext();
    }

    try {
      for (let move = 1; move <= Moves; move++) {
        await walker.move();
        expect(pageErrors, 'uncaught errors').toEqual([]);
        expect(await namelessControls(browser), 'controls without a name').toEqual([]);
        if ([MovesOfAlex, 0].includes(move % MovesPerOuting))
          await changeMember((seed + Math.floor(move / MovesPerOuting)) % 2 === 0);
        expect(unexplainedReports(service), 'crash reports').toEqual([]);
      }
      await walker.goHome();
    } catch (error) {
      console.log(`The last moves of walk ${seed}:\n${walker.trail.slice(-20).join('\n')}`);
      throw error;
    }
  });
}
