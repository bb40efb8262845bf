import { rowOf } from '../player/player';
import { outwait } from '../support/outwait';
import { expect, test } from '../support/test';
import {
  expectFirstRows,
  goBack,
  list,
  namesInPage,
  refresh,
  scrollBy,
  scrollDownTo,
  untilListsListen,
} from './browse';

test('what a second device adds appears by itself, also when the socket was down, and moves no row in view', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/library/folder/demos');
  await expectFirstRows(page, ['Released Song']);
  await untilListsListen(service);
  service.control.addItem({ name: 'In the folder', folderId: 'demos' });
  await expectFirstRows(page, ['In the folder', 'Released Song']);

  await goBack(page);
  service.control.addItem({ name: 'At the top' });
  await expectFirstRows(page, ['At the top', 'Demos']);
  await expect(rowOf(page, 'At the top')).toBeInViewport();

  await scrollDownTo(page, 'Track 39');
  await scrollBy(page, -400);
  const place = await rowOf(page, 'Track 25').boundingBox();
  const newer = page.waitForResponse((response) => !!response.request().postData()?.includes('"before":"'));
  service.control.dropSockets();
  service.control.addItem({ name: 'Unannounced' });
  await (await newer).finished();
  await scrollBy(page, 0);
  await expect.poll(() => rowOf(page, 'Track 25').boundingBox()).toEqual(place);
  await scrollBy(page, -10_000);
  await expectFirstRows(page, ['Unannounced', 'At the top']);
});

test('paging neither skips nor repeats a row while items come and go elsewhere', async ({
  page,
  service,
  openSignedIn,
}) => {
  service.control.addItems({ count: 120, folderId: 'archive' });
  const idOf = (name: string) => service.control.libraryItems().find((item) => item.name === name)?.id;
  const nameOf = (number: number) => `Item ${String(number).padStart(4, '0')}`;
  await openSignedIn('/library/folder/archive');
  await expectFirstRows(page, [nameOf(1)]);
  await untilListsListen(service);

  // The first is the row under the cursor; the others haven't been fetched yet.
  const toDelete = [20, 61, 100, 101];
  const expected = Array.from({ length: 120 }, (_, index) => index + 1)
    .filter((number) => !toDelete.slice(1).includes(number))
    .map(nameOf);
  for (let index = 0; index < expected.length - 1; index += 8) {
    for (const number of toDelete.splice(0, 2)) service.control.deleteItem({ id: idOf(nameOf(number))! });
    service.control.addItem({ name: 'New', folderId: 'archive' });
    const stretch = expected.slice(index, index + 9);
    await expect(async () => {
      // In a browser an arrival undoes a scroll that the list hasn't heard of yet, so the row may lie further down.
      const isDrawn = await rowOf(page, stretch[0]!).evaluateAll(([name]) => {
        name?.scrollIntoView({ block: 'start' });
        return !!name;
      });
      if (!isDrawn) await scrollBy(page, 200);
      const names = await namesInPage(page);
      expect(names.slice(names.indexOf(stretch[0]!)).slice(0, 9)).toEqual(stretch);
    }).toPass({ intervals: [50], timeout: 20_000 });
  }
});

test('a pull shows what was renamed and deleted elsewhere, and asks for the pending items too', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await expectFirstRows(page, ['Demos', 'Archive']);
  const pendingRequests = () => service.control.requests({ name: 'libraryPendingItems' }).length;
  const before = pendingRequests();
  service.control.changeItem({ id: 'demos', name: 'Sketches' });
  service.control.deleteItem({ id: 'archive' });
  await refresh(page);
  await expectFirstRows(page, ['Sketches', 'First Light']);
  await expect.poll(pendingRequests).toBe(before + 1);
});

test('a page that failed without a network comes by itself when the network is back', async ({
  page,
  context,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn();
  await expectFirstRows(page, ['Demos']);
  const spinner = list(page).getByRole('progressbar');
  await context.setOffline(true);
  await scrollBy(page, 2000);
  await expect(spinner).toBeVisible();
  await outwait(page, () => expect(spinner).toBeHidden({ timeout: 50 }));

  await context.setOffline(false);
  await expect.poll(() => namesInPage(page)).toContain('Track 15');
});
