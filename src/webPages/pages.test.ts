/*
 * Tests the web pages' shared helpers against a hand-made page. `visit` puts a fake window,
 * document, location and history on the global object and returns them, so a test can steer the
 * address and read the recorded calls. It must run before code that touches those globals. Mocks
 * and the real timers are restored after each test, while the fake page stays until the next
 * visit.
 */
import { ClaimsNamespace } from '#/foundation/analytics/accountEvents';
import {
  ConvertExperimentLoader,
  type ExperimentHost,
} from '#/foundation/analytics/loaders/ConvertExperimentLoader';
import { consoleSink } from '#/foundation/logging/consoleSink';
import { LogService } from '#/foundation/logging/LogService';
import {
  addTavroEventListener,
  ConsoleLogService,
  fetchWithCommonHeaders,
  getUTMsParams,
  getWebAppLink,
  openLink,
} from '.';

function visit(address: string) {
  // The jar imitates `document.cookie`: reading lists all pairs, while writing changes a single
  // one.
  const jar = new Map<string, string>();
  const document = {
    referrer: '',
    title: '',
    documentElement: { clientWidth: 800 },
    get cookie() {
      return [...jar].map((pair) => pair.join('=')).join('; ');
    },
    set cookie(line: string) {
      // Splitting at `=` and `;` leaves name and value in front: `a=b; path=/` gives 'a' and 'b',
      // and the attributes are dropped.
      const [name = '', value = ''] = line.split(/[=;]/);
      if (line.includes('max-age=0')) jar.delete(name);
      else jar.set(name, value);
    },
  };
  // A real `URL` underneath keeps its parts in step, so setting `search` later also changes
  // `href`.
  const location = Object.assign(new URL(address), { assign: jest.fn() });
  // A real `EventTarget` lets listeners be added, removed and reached by `dispatchEvent`.
  const window = Object.assign(new EventTarget(), { document, location, screen: {}, open: jest.fn() });
  const page = { window, document, location, history: { pushState: jest.fn() } };
  Object.assign(globalThis, page);
  return page;
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a request answered with 503 is repeated five times, ever more slowly, and then warned about', async () => {
  jest.useFakeTimers({ now: 0 });
  visit('https://app.tavro.example/library');
  const times: number[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    times.push(Date.now());
    return { status: 503, ok: false } as Response;
  });
  const consumer = jest.fn();
  const log = new LogService(
    consoleSink,
    { enabled: true, separator: '', console: { enabled: false, minLevel: 'LOG' } },
    consumer,
  );
  // Only the middle part of the token has to be real, since nothing checks the signature.
  const claims = Buffer.from(JSON.stringify({ [`${ClaimsNamespace}nameid`]: 'alex' })).toString('base64url');

  const answer = fetchWithCommonHeaders(
    '/x',
    { headers: { authorization: `Bearer a.${claims}.c` } },
    { application: 'Account', log },
  );
  // The async form lets promises settle between timers; each wait is only set after the previous
  // response has been handled.
  await jest.runAllTimersAsync();

  expect((await answer).status).toBe(503);
  // The gaps are 300, 600, 1200, 2400 and 4800 ms, each twice the one before.
  expect(times).toEqual([0, 300, 900, 2100, 4500, 9300]);
  // One warning for six responses: the repeats themselves are not logged, only counted.
  expect(consumer.mock.calls).toMatchObject([
    [{ eventId: 9995, extraInfos: { userId: 'alex', retryCount: 5 } }],
  ]);
});

test('a new campaign replaces the old one whole, and a page without one keeps it', () => {
  const { location } = visit('https://www.tavro.example/?utm_source=a&utm_term=b');
  getUTMsParams({});
  // The second campaign has no term, so `b` from the first must disappear and not be mixed in.
  location.search = '?utm_source=c d';
  getUTMsParams({});
  location.search = '';
  // With no campaign in the address, the answer can only come from what the second call kept.
  expect(getUTMsParams({})).toEqual({ tavro_utmSource: 'c d' });
});

test('links stay in the page, in the tab or leave it, by their host', () => {
  const { history, location, window } = visit('https://network-demo.tavro.example/');
  // One address for each branch: the page's own host, another host of the service, and a foreign
  // host whose name only ends like the service's.
  [getWebAppLink('demo', '/a'), 'https://www.tavro.example/', 'https://nottavro.example/'].forEach(openLink);
  expect(history.pushState.mock.calls).toEqual([[null, '', 'https://network-demo.tavro.example/a']]);
  expect(location.assign.mock.calls).toEqual([['https://www.tavro.example/']]);
  expect(window.open.mock.calls).toEqual([['https://nottavro.example/', '_blank', 'noopener']]);
});

test('the event bus hears its own type from its own origin, until it is told to stop', () => {
  const { window, location } = visit('https://app.tavro.example/');
  const post = (type: string, origin: string, payload: number) =>
    window.dispatchEvent(Object.assign(new Event('message'), { origin, data: { type, payload } }));
  const handler = jest.fn();
  const stop = addTavroEventListener('LockAutoRefresh', handler);
  // Of the four messages only the first counts; the others have the wrong type, the wrong origin,
  // or come after `stop`.
  post('TavroEvent.LockAutoRefresh', location.origin, 1);
  post('TavroEvent.UnlockAutoRefresh', location.origin, 2);
  post('TavroEvent.LockAutoRefresh', 'https://elsewhere.example', 3);
  stop();
  post('TavroEvent.LockAutoRefresh', location.origin, 4);
  expect(handler.mock.calls).toEqual([[1]]);
});

test('a follower of an experiment hears at once and after each evaluation', () => {
  const host: ExperimentHost = {};
  const follower = jest.fn();
  new ConvertExperimentLoader(host).registerToExperimentUpdate('7', follower);
  host.convert = { currentData: { experiments: { 7: { variation_id: 2, variation_name: 'B' } } } };
  // Plays the part of the experiment script: it runs the handler that registering left in the
  // queue, now that there is data to read.
  (host._conv_q![0] as { params: { handler(): void } }).params.handler();
  // The first call, with `null`, happened at registration, before any data existed.
  expect(follower.mock.calls).toEqual([[null], [{ variationId: '2', variationName: 'B' }]]);
});

test('the JSON logger prints one line from its least level on', () => {
  const print = jest.spyOn(console, 'log').mockImplementation();
  const settings = {
    enabled: true,
    minLevel: 'WARN',
    separator: '/',
    serviceKey: 's',
    deploymentKind: 'd',
    application: 'a',
  } as const;
  const log = new ConsoleLogService('A', settings, '1').getInstance('B');
  log.info('quiet', 1);
  // Only this line reaches the level WARN. The names of both loggers lead its message, and the
  // token is masked while the user id stays.
  log.warn('loud', 2, 'boom', { userId: 'u', token: 't' });
  expect(print.mock.calls.map(([line]: string[]) => JSON.parse(line!) as unknown)).toMatchObject([
    {
      level: 'WARN',
      message: 'A/B/loud',
      userId: 'u',
      errorRaw: 'boom',
      extraInfosRaw: '{"userId":"u","token":"***"}',
    },
  ]);
});
