/*
 * Checks that storage failures end in the log and not at the caller, at which level they are
 * logged, and which keys each reset removes. The storage is a small fake handed to the
 * constructor, and log calls are collected in one array with their level first.
 */
import { log } from '#/foundation/logging';
import { AppStorageKeyNames } from './keys';
import { LocalStorageImp } from './LocalStorageImp';

const logged: unknown[][] = [];
for (const level of ['warn', 'error'] as const) {
  jest.spyOn(log, level).mockImplementation((...args: unknown[]) => void logged.push([level, ...args]));
}
// The array is emptied in place because the mocks above keep pushing to this same one.
beforeEach(() => void logged.splice(0));

function failingWith(error: unknown) {
  const fail = () => Promise.reject(error);
  return new LocalStorageImp({ getItem: fail, setItem: fail, removeItem: fail });
}

// A full disk or quota is a warning, recognised by error name or message; anything else is an
// error. The null row makes sure that a rejection without an error object doesn't break that
// check.
test.each([
  ['warn', new Error('database or disk is full (code 13 SQLITE_FULL)')],
  ['warn', new DOMException('Setting the value exceeded the quota.', 'QuotaExceededError')],
  ['warn', new Error('Failed to write manifest file.Error Domain=NSCocoaErrorDomain Code=640 "x"')],
  ['error', new Error('database is locked')],
  ['error', null],
])('a failed write is logged as %s for %s', async (level, error) => {
  await failingWith(error).setItem('k', 'v');
  expect(logged).toEqual([[level, expect.stringContaining('store from async storage'), 40239, error]]);
});

test('a failed read gives nothing', async () => {
  expect(await failingWith('no').getItem('k')).toBeNull();
  expect(logged).toEqual([['error', 'Failed to load from async storage', 40239, 'no']]);
});

test('a reset removes the keys of its own table, goes on past failures and logs them once', async () => {
  const stuck = ['Last_AdId_Attributed', 'Last_App_Opened_Date'];
  const keys = new Set([
    ...Object.values(AppStorageKeyNames),
    'Last_Open_Screen',
    'FeatureFlags',
    'OverriddenFeatureFlags',
  ]);
  const storage = new LocalStorageImp({
    getItem: jest.fn(),
    setItem: jest.fn(),
    // Being async, it turns the `throw` into a rejection whose reason is the key itself, which is
    // why `errors` can be compared with `stuck`.
    async removeItem(key) {
      if (stuck.includes(key)) throw key;
      keys.delete(key);
    },
  });

  await storage.resetAppStorageValues();
  expect([...keys]).toEqual([...stuck, 'Last_Open_Screen', 'FeatureFlags', 'OverriddenFeatureFlags']);
  await storage.resetUserStorageValues();
  // The user reset takes the last open screen and the feature flags. The overridden flags are in
  // neither table, so they survive both resets.
  expect([...keys]).toEqual([...stuck, 'OverriddenFeatureFlags']);
  expect(logged).toEqual([
    [
      'error',
      'Failed to remove all app storage values',
      40239,
      expect.objectContaining({ message: '2 promises failed', errors: stuck }),
    ],
  ]);
});
