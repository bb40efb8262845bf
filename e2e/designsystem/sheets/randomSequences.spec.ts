import type { Page } from '@playwright/test';
import { seededRandom } from '../../support/random';
import { expect } from '../../support/test';
import { dialog, test, trigger } from './gallery';

const Sheets = ['form', 'list', 'stacked'];
const Moves = [
  ...Sheets.flatMap((name) => [`Open ${name}`, `Open ${name}`, `Close ${name}`]),
  'Escape',
  'Dismiss',
];
/** In the same tick, before the first frame, during the motion, and around its end. */
const Pauses = [0, 0, 1, 10, 20, 40, 100, 260];

type Step = { move: string; pause: number };

/** Runs inside the page, because the pauses are shorter than a round trip from the test. */
const play = (page: Page, steps: Step[]) =>
  page.evaluate(async (all) => {
    const buttons = () => [...document.querySelectorAll<HTMLElement>('[role=button]')];
    for (const { move, pause } of all) {
      if (pause) await new Promise((resolve) => setTimeout(resolve, pause));
      if (move !== 'Escape')
        buttons()
          .findLast((each) => (each.ariaLabel ?? each.textContent) === move)
          ?.click();
      else window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    }
  }, steps);

/** A finger takes the sheet by its handle and moves it up and down until `during` has ended. */
async function dragDuring(page: Page, name: string, distances: number[], during: () => Promise<void>) {
  const y = (await dialog(page, name).boundingBox())!.y - 15;
  await page.mouse.move(195, y);
  await page.mouse.down();
  const pull = async () => {
    for (const distance of distances) await page.mouse.move(195, y + distance, { steps: 6 });
  };
  await Promise.all([pull(), during()]);
  await page.mouse.up();
}

const owner = (page: Page, name: string) => page.getByTestId(`${name}-owner`);

/** Notes each text that an owner shows, such as "open, 2×". */
const recordOwner = (page: Page, name: string) =>
  owner(page, name).evaluateHandle((label) => {
    const texts = [label.textContent];
    new MutationObserver(() => texts.push(label.textContent)).observe(label, {
      subtree: true,
      characterData: true,
      childList: true,
    });
    return texts;
  });

async function expectOwnerAndScreenToAgree(page: Page, name: string) {
  await expect(async () => {
    const isOpen = (await owner(page, name).textContent())?.startsWith('open');
    if (isOpen) await expect(dialog(page, name)).toBeInViewport({ timeout: 200 });
    else await expect(dialog(page, name)).toHaveCount(0, { timeout: 200 });
  }).toPass({ timeout: 10_000 });
}

for (const [seed, reducedMotion] of [
  [1, 'no-preference'],
  [2, 'no-preference'],
  [3, 'reduce'],
] as const) {
  test.describe(`sequence ${seed}, motion: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } });

    test('sheets never get stuck, and each closing is reported once', async ({ page }) => {
      const random = seededRandom(seed + Number(process.env.SEED ?? 0));
      const records = await Promise.all(Sheets.map((name) => recordOwner(page, name)));
      // It lies under the others and takes the back presses that would leave the gallery.
      await trigger(page, 'Open dialog');

      for (let round = 0; round < 8; round++) {
        const last = random.pick(Sheets);
        const moves = [...Array.from({ length: 9 }, () => random.pick(Moves)), `Open ${last}`];
        await play(
          page,
          moves.map((move) => ({ move, pause: random.pick(Pauses) })),
        );
        await expect(dialog(page, last), moves.join(', ')).toBeInViewport();
        for (const name of Sheets) await expectOwnerAndScreenToAgree(page, name);
      }

      // The dialog would take the finger, so it goes, and no back press follows.
      await page.touchscreen.tap(5, 300);
      for (let round = 0; round < 6; round++) {
        const name = random.pick(Sheets);
        await trigger(page, `Open ${name}`);
        await expect(dialog(page, name)).toBeInViewport({ ratio: 0.4 });
        const distances = Array.from({ length: 4 }, () => random.pick([-80, -30, 30, 60, 200]));
        await dragDuring(page, name, distances, () =>
          play(page, [{ move: `Close ${name}`, pause: random.pick(Pauses) }]),
        );
        await expect(dialog(page, name), `${name} dragged by ${distances.join(', ')}`).toHaveCount(0);
      }

      await play(
        page,
        Sheets.map((name) => ({ move: `Close ${name}`, pause: 0 })),
      );
      for (const [index, name] of Sheets.entries()) {
        await expect(owner(page, name)).toContainText('closed');
        await expect(dialog(page, name)).toHaveCount(0);
        const texts = await records[index]!.jsonValue();
        expect(texts.length).toBeGreaterThan(2);
        expect(texts).toEqual(
          texts.map((_, step) => `${step % 2 ? 'open' : 'closed'}, ${Math.floor(step / 2)}×`),
        );
      }
    });
  });
}
