/*
 * Checks what a logging call turns into, by collecting the events handed to the consumer. A table
 * covers the argument shapes, among them wrong calls and errors whose level gets changed. Further
 * tests cover nested loggers with their level limits, a consumer that throws, and the field
 * filters, which are called directly. Console methods are mocked where output is expected and
 * restored after each test.
 */
import { InternalError, InternalErrorEnum, ResponseError } from '@tavro/models/errors';
import { consoleSink } from './consoleSink';
import { filterErrorFields, filterUnallowedExtraInfosFields } from './fieldFilters';
import type { LogLevel } from './levels';
import { LogService, type LogSettings } from './LogService';
import type { LogEvent } from './prepareEvent';

function createLogger(settings?: Partial<LogSettings>) {
  const events: LogEvent[] = [];
  const all = {
    enabled: true,
    separator: ' :: ',
    console: { enabled: false, minLevel: 'LOG' },
    ...settings,
  } as const;
  return { events, log: new LogService(consoleSink, all, (event) => events.push(event)) };
}

afterEach(() => jest.restoreAllMocks());

const refusal = new ResponseError(400, 'C', 'R');
const foreign = { name: 'Error', message: 'x', stack: 'at https://grammarly.com/a.js' };
const wrong = { level: 'FATAL', eventId: 9998, message: "$log can't be called with those arguments" };
const boom = { name: 'Error', message: 'boom', stack: expect.any(String) as string };
/**
 * Once revoked, a proxy throws on any access, so it serves as an argument that can't even be
 * looked at.
 */
const hostile = Proxy.revocable({}, {});
hostile.revoke();

// The rows hold a title, the level called, the arguments and the fields expected besides the
// defaults; a row may override level and message, as the foreign crash does with FATAL becoming
// WARN.
test.each<[string, LogLevel, unknown[], Partial<LogEvent> | object]>([
  ['an id and extras', 'INFO', ['m', 1, { a: 1 }], { eventId: 1, extraInfos: { a: 1 } }],
  ['an object', 'INFO', ['m', { a: 1, token: 't' }], { context: '{"a":1,"token":"***"}' }],
  ['a list', 'DEBUG', ['m', [1]], { params: [1] }],
  ['a response error', 'LOG', ['m', refusal], { error: { ...(refusal as object) } }],
  ['extras without an id', 'INFO', ['m', undefined, { a: 1 }], {}],
  [
    'an error',
    'WARN',
    ['m', 1, new Error('boom'), { a: 1 }],
    { eventId: 1, error: boom, extraInfos: { a: 1 } },
  ],
  ['a text as error', 'ERROR', ['m', 1, 'boom'], { eventId: 1, error: boom }],
  [
    'a response error as error',
    'WARN',
    ['m', 1, refusal],
    { eventId: 1, error: { message: JSON.stringify(refusal) } },
  ],
  [
    'no id',
    'ERROR',
    ['m', { password: 'p' }],
    { ...wrong, extraInfos: { eventArgs: '["m",{"password":"***"}]' } },
  ],
  [
    'an unreadable error',
    'ERROR',
    ['m', 1, hostile.proxy],
    { ...wrong, extraInfos: { eventArgs: '[Unreadable]' } },
  ],
  [
    'a number as error',
    'ERROR',
    ['m', 1, 42],
    { ...wrong, message: `$log can't be called with invalid "error" parameter`, extraInfos: { error: 42 } },
  ],
  [
    'a foreign crash',
    'FATAL',
    ['m', 9999, foreign, { a: 1 }],
    { level: 'WARN', eventId: 9997, message: 'Browser extensions unhandled error', error: foreign },
  ],
  [
    'an internal error',
    'ERROR',
    ['m', 1, new InternalError(InternalErrorEnum.nonNullExpected, 'd')],
    { level: 'DEBUG', eventId: 1, extraInfos: expect.objectContaining({ description: 'd' }) as unknown },
  ],
])('a call with %s', (_, level, args, event) => {
  const { log, events } = createLogger();
  log.prepare(level)(...args);
  // toEqual ignores fields that are undefined, so a row names just those with a value.
  expect(events).toEqual([{ level, message: 'm', ...event }]);
});

test('children nest their names and obey their class level; the console has a least level of its own', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const info = jest.spyOn(console, 'info').mockImplementation();
  const { log, events } = createLogger({
    module: { 'A :: B': 'WARN' },
    console: { enabled: true, minLevel: 'WARN' },
  });
  const child = log.getInstance('A').getInstance('B');

  // INFO is below the WARN set for 'A :: B', so this reaches neither consumer nor console.
  child.info('filtered');
  child.warn('kept', 7);
  // The root logger has no class level, so the consumer gets this, but the console starts at WARN.
  log.info('not printed');

  expect(events.map(({ message }) => message)).toEqual(['A :: B :: kept', 'not printed']);
  expect(warn.mock.calls).toEqual([['A :: B :: kept', 7, { className: 'A :: B' }]]);
  expect(info).not.toHaveBeenCalled();
});

test('a failing consumer does not fail the caller', () => {
  const print = jest.spyOn(console, 'error').mockImplementation();
  const settings = { enabled: true, separator: '', console: { enabled: false, minLevel: 'LOG' } } as const;
  // The parse error is thrown inside the consumer; prepare() catches it and prints it once, and
  // info() returns.
  new LogService(consoleSink, settings, () => JSON.parse('{') as void).info('m');
  expect(print).toHaveBeenCalledTimes(1);
});

test('only allowed fields pass the filters, and one that cannot be read ends the walk', () => {
  const error = { code: 'E1', headers: {}, detail: { line: 3, column: 0, other: 1 }, message: 'm' };
  // Nested detail.line comes out flat as text, while headers, column 0 and other are left out.
  expect(filterErrorFields(error)).toEqual({ message: '"m"', code: '"E1"', line: '3' });
  const extras = {
    timeElapsed: 120,
    request: { id: 1 },
    userId: 'u',
    details: 'd',
    response: 1n,
    clientIP: 'late',
  };
  // A bigint has no JSON form, so the walk stops at response: details before it is kept and
  // clientIP after it is lost.
  expect(filterUnallowedExtraInfosFields(extras)).toEqual({
    timeElapsed: 120,
    request: '{"id":1}',
    details: 'd',
  });
});
