import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { aWavFile } from '../support/transfers';
import { chooseFromMenu, expectModalGone } from './steps';

test.beforeEach(({ service }) => service.control.configure({ pace: 0.05 }));

test('a master is revised on the page of the service, after a load that failed', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.fail({ name: 'MasterToRevise', error: 'Down' });
  await openSignedIn();
  await chooseFromMenu(page, 'Morning Master', 'Revise master');
  await expect(button(page, 'Cancel')).toBeVisible();
  await button(page, 'Retry').click();

  const revision = page.frameLocator('iframe');
  await expect(revision.getByRole('heading', { name: 'Morning Master' })).toBeVisible();
  await expect(revision.getByRole('button', { name: 'Request revision' })).toBeDisabled();
  await revision.getByRole('radio', { name: 'Harsh' }).check();
  service.control.fail({ name: 'createMasterRevision', error: 'Down' });
  await revision.getByRole('button', { name: 'Request revision' }).click();
  await expect(revision.getByRole('alert')).toHaveText(
    'The revision could not be started. Please try again.',
  );
  await revision.getByRole('button', { name: 'Request revision' }).click();
  await expectModalGone(page);

  await expect
    .poll(() => service.control.libraryItems().flatMap(({ master }) => (master?.revision ? [master] : [])), {
      timeout: 30_000,
    })
    .toMatchObject([{ revision: 1, corrections: { highs: -3, lows: 0 } }]);
});

test('stems are asked for in the order of choosing, and a refusal keeps the choice', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.fail({ name: 'createStems', error: 'Down' });
  await openSignedIn();
  await chooseFromMenu(page, 'Track 01', 'Get Stems');
  await expect(button(page, 'Create Stem')).toBeDisabled();
  for (const stem of ['Vocals', 'Bass', 'Vocals', 'Drums', 'Drums', 'Vocals'])
    await page.getByRole('checkbox', { name: stem }).click();
  await button(page, 'Create Stem').click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();

  await button(page, 'Create Stem').click();
  await expect(page.getByText('Your stems will start shortly.')).toBeVisible();
  await expectModalGone(page);
  expect(service.control.requests({ name: 'createStems' }).at(-1)?.variables).toEqual({
    input: { audioId: 'track-1', stems: ['Bass', 'Vocals'] },
  });
  await expect
    .poll(() => service.control.libraryItems().filter(({ originalId }) => originalId === 'track-1'), {
      timeout: 30_000,
    })
    .toHaveLength(2);

  await test.step('a new file is uploaded once, and split', async () => {
    const picker = page.waitForEvent('filechooser');
    await button(page, 'Add').click();
    await page.getByRole('button', { name: /^Stems/ }).click();
    await (await picker).setFiles(aWavFile(service, 'Take.wav'));
    await page.getByRole('checkbox', { name: 'Drums' }).click();
    await button(page, 'Create Stem').dblclick();
    const made = () => service.control.libraryItems().filter(({ name }) => name.startsWith('Take'));
    await expect.poll(() => made().map(({ name }) => name), { timeout: 30_000 }).toContain('Take - Drums');
    expect(made()).toHaveLength(2);
  });
});
