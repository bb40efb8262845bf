import { BottomSheetKeys as Keys, type BottomSheetKey } from '../BottomSheetKeys';
import { createSheetStore } from '../createSheetStore';
import { hideSheet, mountSheet, pressBackOnSheets, sendToSheet, type SheetOptions } from './sheetHost';

jest.mock('#/foundation/navigation', () => ({ currentRouteKey: () => 'Library' }));

const unmounts: (() => void)[] = [];
afterEach(() => unmounts.splice(0).forEach((unmount) => unmount()));

/** A sheet whose presenter moves only when the test says so. */
function mount(key: BottomSheetKey, options: Partial<SheetOptions> = {}) {
  const [store] = createSheetStore<string>(key, key);
  const calls: string[] = [];
  const unmount = mountSheet(key, {
    getOptions: () => ({ stackBehavior: 'replace', blockClosingBottomSheet: false, ...options }),
    present: () => calls.push('present'),
    dismiss: () => calls.push('dismiss'),
    remove() {
      calls.push('remove');
      sendToSheet(key, 'gone');
    },
    report() {
      calls.push('report');
      store.close();
    },
  });
  unmounts.push(unmount);
  const enter = () => sendToSheet(key, 'entering');
  const show = (data = 'data') => {
    store.open(data);
    enter();
  };
  return { store, calls, unmount, enter, show, leave: () => sendToSheet(key, 'gone') };
}

test('a dismissal waits until the presenter can take it, and resolves when the sheet has gone', async () => {
  const { store, calls, enter, leave } = mount(Keys.RENAME);
  store.open('Morning');
  const isGone = jest.fn();
  const dismissal = hideSheet(Keys.RENAME).then(isGone);
  expect(calls).toEqual(['present']);
  enter();
  await hideSheet(Keys.MOVE_TO_FOLDER);
  expect(isGone).not.toHaveBeenCalled();

  leave();
  leave();
  await dismissal;
  expect(calls).toEqual(['present', 'dismiss', 'report']);
  expect(store.getState()).toMatchObject({ isVisible: false, data: undefined });
});

test('a sheet opened while it leaves comes back with its new data', async () => {
  const { store, calls, show, leave } = mount(Keys.RENAME);
  show('Morning');
  const dismissal = hideSheet(Keys.RENAME);
  store.open('Evening');
  leave();
  await dismissal;
  expect(calls).toEqual(['present', 'dismiss', 'present']);
  expect(store.getState()).toMatchObject({ isVisible: true, data: 'Evening' });
});

test.each([
  ['on its way out', true, ['present', 'dismiss', 'remove', 'report']],
  ['on its way in', false, ['present', 'remove', 'report']],
])('a dismissed sheet that is stuck %s is removed', async (_, hasEntered, expected) => {
  jest.useFakeTimers();
  const { store, calls, enter } = mount(Keys.RENAME);
  store.open('Morning');
  if (hasEntered) enter();
  const dismissal = hideSheet(Keys.RENAME);
  jest.runAllTimers();
  jest.useRealTimers();
  await dismissal;
  expect(calls).toEqual(expected);
});

test('a menu replaces the sheet on top and dismisses the player beneath, but no other', () => {
  const stack = [Keys.PROFILES, Keys.ASSET_PLAYER_V_2, Keys.PAYEE_STATUS].map((key) =>
    mount(key, { stackBehavior: 'push' }),
  );
  stack.forEach(({ show }) => show());
  mount(Keys.ACTIONS).show();
  expect(stack.map(({ calls }) => calls.includes('dismiss'))).toEqual([false, true, true]);
});

test('back goes to the top sheet alone, and a blocked one swallows it', () => {
  const lower = mount(Keys.PROFILES);
  const blocked = mount(Keys.DOWNLOAD, { stackBehavior: 'push', blockClosingBottomSheet: true });
  lower.show();
  blocked.show();
  expect(pressBackOnSheets()).toBe(true);
  expect([...lower.calls, ...blocked.calls]).not.toContain('dismiss');

  void hideSheet(Keys.DOWNLOAD);
  expect([pressBackOnSheets(), pressBackOnSheets()]).toEqual([true, false]);
  expect(lower.calls).toContain('dismiss');
});

test('a sheet whose key is taken while it shows goes away', () => {
  const shown = mount(Keys.RENAME);
  shown.show();
  mount(Keys.RENAME);
  expect(shown.calls).toEqual(['present', 'remove', 'report']);
});

test('an unmounted sheet counts as dismissed, and gives a borrowed key back', async () => {
  const lender = mount(Keys.RENAME);
  const borrower = mount(Keys.RENAME);
  borrower.show();
  const dismissal = hideSheet(Keys.RENAME);
  borrower.unmount();
  await dismissal;
  expect(borrower.store.getState().isVisible).toBe(false);
  lender.show();
  expect(lender.calls).toEqual(['present']);
});
