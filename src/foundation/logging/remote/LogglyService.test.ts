/*
 * Checks the remote sink with a fake HTTP client: which events pass, how runs of equal ones are
 * joined, how a record is laid out, and that a failed request doesn't reach the caller.
 * `createSink` builds a service from working settings that a test may override. Sent bodies are
 * parsed back, so the tests judge what would go over the wire.
 */
import type { LogLevel } from '../levels';
import { prepareEvent } from '../prepareEvent';
import { LogglyService, type LogglySettings } from './LogglyService';

const defaults = {
  serviceKey: 's',
  deploymentKind: 'd',
  version: 'v',
  application: 'a',
  userInfos: { os: {}, device: {} },
};
const note = (message: string, level: LogLevel = 'INFO', className?: string) => ({
  level,
  className,
  message,
});

function createSink(settings?: Partial<LogglySettings>) {
  const http = jest.fn(async (_url: string, _request: RequestInit) => ({ ok: true }));
  const all = {
    url: 'https://logs',
    apiKey: 'K',
    enabled: true,
    minLevel: 'INFO',
    tags: 'App,Mobile',
    maxBundleSize: 100,
    ...settings,
  } as const;
  // Parses the calls made so far, so it has to be called after the sending is done.
  const records = () =>
    http.mock.calls.map(
      ([, { body }]) => JSON.parse(body as string) as { message: string; consecutiveOccurrences: number },
    );
  return { http, records, sink: new LogglyService(all, defaults, undefined, http) };
}

const [A, B] = [note('A'), note('B')];

// The last column lists each request as message and count. In the long run the first A leaves at
// once, the next 200 leave as two bundles of 100, and the last one is held until B arrives, which
// gives A1 before B0. Repeats still held at the end don't appear, as in the row with a WARN in
// between.
test.each([
  ['a long run', {}, [...Array<typeof A>(202).fill(A), B], 'A0 A100 A100 A1 B0'],
  ['a short run', {}, [A, A, A, B, A], 'A0 A2 B0 A0'],
  ['a run with another level in between', {}, [A, note('B', 'WARN'), A], 'A0 B0'],
  ['the same message on another screen', {}, [A, { ...A, url: 'tavro://home' }], 'A0 A0'],
  [
    'debug records',
    { forcedModule: { X: 'DEBUG' } },
    [note('A', 'DEBUG'), note('B', 'DEBUG', 'X'), note('C', 'LOG', 'X')],
    'B0',
  ],
  ['a sink that is off', { enabled: false, forcedModule: { X: 'LOG' } }, [note('A', 'FATAL', 'X')], ''],
  ['a sink without a key', { apiKey: '' }, [A], ''],
] as const)('%s', async (_, settings, events, sent) => {
  const { sink, records } = createSink(settings);
  for (const event of events) await sink.send(event);
  expect(
    records()
      .map((record) => record.message + record.consecutiveOccurrences)
      .join(' '),
  ).toBe(sent);
});

test('a record has its fields in order, and leaves only after the caller has gone on', async () => {
  const { sink, http, records } = createSink();
  // The text `boom` becomes an `Error` here, so the sink sees the same kind of event as in
  // production.
  const event = prepareEvent(
    'WARN',
    ['m', 1, 'boom', { correlationId: 'c1', userId: '42a', details: 'd' }],
    'X',
  );

  const sending = sink.send(event, { url: 'u', userId: 'logger', anonymousId: '' });
  // `send` has returned, but `post` first waits one microtask, so no request may exist yet.
  expect(http).not.toHaveBeenCalled();
  await sending;

  expect(http.mock.calls).toMatchObject([
    ['https://logs/inputs/K/tag/App,Mobile/', { method: 'POST', headers: { 'Content-Type': 'text/plain' } }],
  ]);
  // `userId` stays at the logger's position although its value comes from the extra information,
  // while `correlationId` is new and follows the raw fields.
  expect(Object.keys(records()[0]!).join(' ')).toBe(
    'consecutiveOccurrences serviceKey deploymentKind version application userInfos level className message ' +
      'eventId error extraInfos url userId anonymousId errorRaw extraInfosRaw correlationId timestamp',
  );
  expect(records()[0]).toMatchObject({
    userId: '42a',
    correlationId: 'c1',
    error: { message: '"boom"' },
    extraInfos: { details: 'd' },
  });
});

test('a record that is refused or cannot leave is dropped with a line on the console', async () => {
  const print = jest.spyOn(console, 'log').mockImplementation();
  const { sink, http } = createSink();
  http.mockResolvedValueOnce({ ok: false }).mockRejectedValueOnce(new Error('offline'));
  // A and B alternate, so none is held back as a repeat and each makes its own request. The first
  // is refused, the second fails, and the third succeeds, which shows that the sink goes on
  // working.
  for (const event of [A, B, A]) await sink.send(event);
  expect(http).toHaveBeenCalledTimes(3);
  expect(print.mock.calls).toEqual([['Could not send log to Loggly.'], ['Could not send log to Loggly.']]);
});
