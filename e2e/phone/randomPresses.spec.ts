import { setTimeout as pause } from 'node:timers/promises';
import { seededRandom } from '../support/random';
import { canBePressed, handOn } from './hand';
import { test } from './test';
import { nameOf } from './views';

// More and longer walks: WALKS=40 MOVES=500 SEED=100 npx playwright test --project=phone randomPresses
const Walks = Number(process.env.WALKS ?? 3);
const Moves = Number(process.env.MOVES ?? 150);
const FirstSeed = Number(process.env.SEED ?? 1);
/** The newest screen comes last, and on it what covers the rest. */
const WithinReach = 30;

for (let seed = FirstSeed; seed < FirstSeed + Walks; seed++)
  test(`random presses, seed ${seed}`, async ({ openOnPhone }) => {
    test.setTimeout(60_000 + Moves * 1000);
    const phone = openOnPhone('/library');
    const random = seededRandom(seed);

    function press() {
      const view = random.pick(phone.views().filter(canBePressed).slice(-WithinReach));
      if (!/Log out|Delete account/.test(nameOf(view))) phone.send(view, 'topClick');
    }
    await handOn(phone).see('Track 01');
    for (let move = 0; move < Moves && !phone.errors.length; move++) {
      if (random.next() < 0.15) phone.pressBack();
      else press();
      await pause(random.pick([0, 50, 200]));
    }
  });
