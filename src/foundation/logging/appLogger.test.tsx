/*
 * Runs the real logger with its surroundings replaced and checks what reaches each of them. The
 * fake `fetch` parses request bodies into `records`, the fake crash reporter fills `reports`, and
 * the console is spied on. These are shared by the tests, so both lists and the error spy are
 * emptied before each one. The last two tests skip the logger and call the crash reporting
 * integration directly.
 */
import { delayPromise } from '#/foundation/async';
import { Config } from '#/foundation/config';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { InternalError, InternalErrorEnum } from '@tavro/models/errors';
import { crashReporter } from '#/platform/crashReporter';
import type { Breadcrumb } from '#/platform/crashReporter/types';
import { Log } from './appLogger';

// Only two flags differ from the actual configuration. They must be in place before `appLogger`
// loads, because it copies the settings once at that moment.
jest.mock('#/foundation/config', () => {
  const actual = jest.requireActual<typeof import('#/foundation/config')>('#/foundation/config');
  return { ...actual, Config: { ...actual.Config, isLocalBuild: false, logLogglyEnabled: true } };
});
// The rejection makes `Log` take its fallback path: the remote service must still be created, just
// without a device type.
jest.mock('#/platform/device', () => ({
  device: {},
  getDeviceTypeAsync: () => Promise.reject(new Error('no')),
}));

const reports: { error: unknown; unhandled?: boolean }[] = [];
const records: object[] = [];
Object.assign(crashReporter, {
  start() {},
  notify(error: unknown, onError: (report: object) => void) {
    reports.push({ error });
    // The callback gets the stored object itself, so the `unhandled` flag it sets becomes visible
    // in `reports`.
    onError(reports.at(-1)!);
  },
});
globalThis.fetch = async (_, request) => {
  records.push(JSON.parse(request?.body as string) as object);
  return { ok: true } as Response;
};
const print = jest.spyOn(console, 'error').mockImplementation();
jest.spyOn(console, 'info').mockImplementation();
jest.spyOn(console, 'debug').mockImplementation();

beforeAll(BugsnagIntegration.start);
beforeEach(() => {
  reports.length = records.length = 0;
  print.mockClear();
});

test('records go out once the device has answered, under the user of the moment', async () => {
  const log = new Log();
  const child = log.getInstance('Auth');
  // The remote service doesn't exist yet, so this event gives a crash report but no record. That
  // is why one report and two records are expected.
  log.error('too early', 1);
  await delayPromise(0);
  child.info('anonymous');
  log.setUserId('alex', false);
  child.info('known');
  await delayPromise(0);

  expect(reports).toHaveLength(1);
  // The anonymous id is checked by its length only, as a random UUID has 36 characters.
  expect(records).toMatchObject([
    {
      message: 'Auth :: anonymous',
      url: 'tavro://initializing',
      userId: '',
      anonymousId: expect.stringMatching(/^.{36}$/) as string,
    },
    { message: 'Auth :: known', userId: 'alex', anonymousId: '' },
  ]);
});

test('errors are reported as handled and fatal ones as unhandled, with the stack they came with', () => {
  const log = new Log();
  const error = new RangeError('boom');
  log.error('m', 1, error);
  // This internal error must leave no report, so three calls give two entries.
  log.error('m', 1, new InternalError(InternalErrorEnum.nonNullExpected, 'd'));
  log.fatal('m', 1);

  expect(reports).toEqual([
    { error, unhandled: false },
    { error: 'unknown error', unhandled: true },
  ]);
  // `toEqual` doesn't compare the stacks of errors, so the name and the stack are checked on their
  // own.
  expect(reports[0]?.error).toMatchObject({ name: 'RangeError', stack: error.stack });
});

test('a failure inside the crash reporter only reaches the console', () => {
  BugsnagIntegration.setUser('alex');
  expect(print.mock.calls).toEqual([['Error in BugsnagIntegration', expect.any(TypeError)]]);
});

// Dropped are the crumbs of debug output and of requests to the remote log itself. A crumb without
// metadata is kept.
test.each([
  ['log', { severity: 'debug' }, false],
  ['log', { severity: 'info' }, true],
  ['request', { url: `${Config.logLogglyUrl}/inputs/` }, false],
  ['request', { url: Config.apiUrl }, true],
  ['request', undefined, true],
])('a %s breadcrumb with %j is kept: %s', (type, metadata, isKept) => {
  expect(
    BugsnagIntegration.onBreadcrumb({ type, metadata, message: '', timestamp: new Date() } as Breadcrumb),
  ).toBe(isKept);
});
