import { setTimeout as pause } from 'node:timers/promises';
import { expect } from '@playwright/test';
import { seededRandom } from '../support/random';
import { canBePressed, handOn } from './hand';
import { test } from './test';
import { namesOf, withAll } from './views';

const Moves = 150;
/** The newest screen comes last, and on it what covers the rest. */
const WithinReach = 30;

for (const seed of [1, 2, 3])
  test(`random presses, seed ${seed}`, async ({ openOnPhone }) => {
    const phone = await openOnPhone('/library');
    const random = seededRandom(seed);
    const trail: string[] = [];

    function press() {
      const view = random.pick(phone.views.all().filter(canBePressed).slice(-WithinReach));
      const name = withAll(view).flatMap(namesOf)[0] ?? view.name;
      if (/Log out|Delete account/.test(name)) return;
      trail.push(name);
      phone.views.send(view, 'topClick');
    }
    function goBack() {
      trail.push('back');
      phone.pressBack();
    }
    await handOn(phone).see('Track 01');
    for (let move = 0; move < Moves && !phone.errors.length; move++) {
      if (random.next() < 0.15) goBack();
      else press();
      await pause(random.pick([0, 50, 200]));
    }
    expect(phone.errors, trail.slice(-6).join(' › ')).toEqual([]);
  });
