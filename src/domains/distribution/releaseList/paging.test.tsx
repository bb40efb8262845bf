/*
 * Runs the release list hook against a test service on a fake clock and compares the rows it shows
 * with the rows the service holds. openList puts a delaying link in front of the service's own,
 * mounts the hook twice beside the deletion, import and wizard hooks, and waits for the first
 * page. Tests then trigger actions without awaiting them, because an answer only arrives once
 * settle or pass moves the clock.
 */
import { ApolloLink } from '@apollo/client';
import { act, renderHookAsync } from '@testing-library/react-native';
import { delay, finalize } from 'rxjs';
import { seededRandom } from '#/testing/random';
import { connectToService } from '#/testing/renderWithService';
import { useDeleteReleaseMutation } from '../actions/mutations/releaseMutations';
import { useReleaseMigration } from '../import/useReleaseMigration';
import { useStartRelease } from '../wizard/openWizard';
import { useMyReleasesQuery } from './useMyReleasesQuery';

// These three stay on the real event loop; timeouts move only when a test advances them.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
// Timers that are left over fire before the real clock returns, so none of them leaks into the
// next test.
afterEach(() => jest.runOnlyPendingTimersAsync().then(() => jest.useRealTimers()));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const idsOf = (releases: readonly { id: string }[]) => releases.map(({ id }) => id);

/**
 * latencyMs is called once per request, so a test can change the delay between two requests.
 */
async function openList(service = connectToService(), latencyMs = () => 0) {
  let underWay = 0;
  const lateAnswers = new ApolloLink((operation, forward) => {
    underWay++;
    return forward(operation).pipe(
      delay(latencyMs()),
      finalize(() => underWay--),
    );
  });
  service.client.setLink(lateAnswers.concat(service.client.link));
  // The service writes to a real disk before it answers, so no fixed time is sure to be enough.
  async function settle() {
    // The count of quiet steps starts again while a request is under way. Four quiet steps make
    // 800 ms, which outlasts the 500 ms typing pause, so a search text that is still waiting gets
    // its turn as well.
    for (let quietSteps = 0; quietSteps < 4; quietSteps = underWay > 0 ? 0 : quietSteps + 1) await pass(200);
  }

  const useScreen = () => ({
    ...useMyReleasesQuery(),
    // The tab keeps a second one for its showcase.
    second: useMyReleasesQuery(),
    deleteRelease: useDeleteReleaseMutation().actions.deleteRelease,
    importRelease: useReleaseMigration().onReleaseMigration,
    startRelease: useStartRelease(),
  });
  const { result } = await renderHookAsync(useScreen, { wrapper: service.wrapper });
  await settle();
  // Stops at the first load that adds no row. With 45 releases the count goes 20, 40, 45, and the
  // fourth call finds nothing more to load.
  async function readToTheEnd() {
    let rowCount;
    do {
      rowCount = result.current.state.data.length;
      // The promise is dropped on purpose: awaiting it inside act would hang, since the clock
      // stands still until settle moves it.
      await act(async () => void result.current.actions.loadNextPage());
      await settle();
    } while (result.current.state.data.length > rowCount);
    return idsOf(result.current.state.data);
  }
  // list is a function because result.current is replaced with each render; a stored value would
  // go stale.
  return { ...service, list: () => result.current, settle, readToTheEnd };
}

test('45 releases take three requests, however often the end is reached', async () => {
  const { control, readToTheEnd } = await openList();
  expect(await readToTheEnd()).toHaveLength(45);
  // toMatchObject also compares the array's length, so a fourth request, or one more from the
  // second hook, fails the test.
  expect(control.requests({ name: 'myReleases' }).map(({ variables }) => variables)).toMatchObject(
    [0, 20, 40].map((offset) => ({ input: { paging: { offset, limit: 20 } } })),
  );
});

test.each([
  ['adds one', false, true],
  ['deletes one', true, false],
])('the next page fits after another device %s', async (_, deletes, adds) => {
  // The first 20 rows are loaded before the list changes. A release added ahead of them would push
  // the last shown row to offset 20, where the next page would repeat it; one deleted among them
  // would pull the row at offset 20 to 19, where the next page would skip it.
  const { control, readToTheEnd } = await openList();
  if (adds) control.addReleases({ count: 1 });
  if (deletes)
    await control.actAs({ userId: 'alex-rivers', query: 'mutation { deleteRelease(id: "rough-draft") }' });
  expect(await readToTheEnd()).toEqual(idsOf(control.releases()));
});

test('a refresh whose answer is overtaken by a deletion doesn’t bring the release back', async () => {
  let latencyMs = 0;
  const { list, control, settle } = await openList(connectToService(), () => latencyMs);
  // Only the refetch gets the 5000 ms; the deletion after it is answered at once and so overtakes
  // it.
  latencyMs = 5000;
  await act(async () => void list().actions.refetch());
  latencyMs = 0;
  await act(async () => void list().deleteRelease({ id: 'rough-draft' }));
  // Steps of 1 ms stop as soon as the row is gone, well before the late answer. settle then lets
  // that answer arrive.
  while (idsOf(list().state.data).includes('rough-draft')) await pass(1);
  await settle();
  expect(idsOf(list().state.data)).toEqual(idsOf(control.releases().slice(0, 20)));
});

test('a first load that fails is not "no releases"; an empty answer is', async () => {
  const service = connectToService('robin-hale');
  // The failure must be set up before openList, because the hook loads as soon as it mounts.
  service.control.fail({ name: 'myReleases', network: true });
  const { list, settle } = await openList(service);
  expect(list().state.error).toBeTruthy();
  expect(list().computed.hasNoReleases).toBe(false);
  await act(async () => void list().actions.refetch());
  await settle();
  expect(list().computed.hasNoReleases).toBe(true);
});

test.each(Array.from({ length: 12 }, (_, seed) => seed))(
  'no release is skipped or repeated, whatever is done and however late the answers come (seed %i)',
  async (seed) => {
    // The seed fixes the actions and the delays that are drawn, so a failing number can be run
    // again.
    const random = seededRandom(seed);
    const service = connectToService();
    service.control.addReleases({ count: 30 });
    const { list, control, settle, readToTheEnd } = await openList(service, () => random.below(400));

    function deleteOne() {
      const deletable = list().state.data.filter(({ permissions }) => permissions.canDelete);
      return deletable.length > 0 && list().deleteRelease(random.pick(deletable));
    }
    const scroll = () => list().actions.loadNextPage();
    // Repeated entries are weights: scrolling and deleting each have three chances in eleven, the
    // other actions one.
    const steps = [
      scroll,
      scroll,
      scroll,
      deleteOne,
      deleteOne,
      deleteOne,
      () => list().actions.refetch(),
      () => list().startRelease(),
      () => list().importRelease({ dspReleaseUrl: 'https://open.spotify.com/album/1' }),
      () => list().searchState.setSearchValue(random.pick(['e', 'release', ''])),
      () => list().searchState.clearSearchValue(),
    ];
    for (let round = 0; round < 3; round++) {
      for (let step = 0; step < 12; step++) {
        await act(async () => void random.pick<() => unknown>(steps)());
        // The pause is often shorter than the delay of up to 400 ms, so actions overlap with
        // answers to earlier ones.
        await pass(random.below(300));
        const shown = idsOf(list().state.data);
        expect(shown).toEqual([...new Set(shown)]);
      }
      await settle();
      // Read after settle, since a text set in the last step becomes the search pattern only after
      // the typing pause.
      const searchPattern = list().searchState.debouncedSearchValue;
      expect(await readToTheEnd()).toEqual(idsOf(control.releases({ searchPattern })));
    }
  },
  60_000,
);
