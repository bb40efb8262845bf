import {
  formatDate,
  formatLatestMessageDate,
  getFullName,
  getInitials,
  getInitialsFromFullName,
  toKebabCase,
  truncateText,
} from '.';

test.each([
  ['ab cd ef', 'AC'],
  ['Ab-Cd Ef', 'AC'],
  ['ab  cd ', 'AC'],
  [' ab cd', 'A'],
  ['Éa Bc', 'A'],
  ['山田', ''],
  [undefined, ''],
])('the initials of %j are %j', (name, initials) => expect(getInitialsFromFullName(name)).toBe(initials));

test.each([
  [{ firstname: 'éa', lastname: 'cD' }, 'Éa CD', 'ÉC'],
  [{ firstname: 'ab', lastname: '' }, 'Ab', 'A'],
  [{ lastname: 'cd' }, ' Cd', 'C'],
  [undefined, 'N/A', 'N/A'],
])('%j is called %j', (user, name, initials) =>
  expect([getFullName(user), getInitials(user)]).toEqual([name, initials]),
);

test('a long text is cut to exactly the limit, and anything else comes back as it was', () => {
  expect([truncateText('x'.repeat(41)), truncateText('abcdef', 4)]).toEqual([`${'x'.repeat(39)}…`, 'abc…']);
  for (const value of ['x'.repeat(40), '', undefined, 5]) expect(truncateText(value)).toBe(value);
});

test('every capital starts a word', () => {
  expect(['MasterPreviewAB', 'a.B', 'a.b'].map(toKebabCase)).toEqual(['master-preview-a-b', 'a-b', 'a.b']);
});

test.each([
  ['2024-03-07', undefined, 'Mar 7, 2024'],
  ['2024-12-07T00:05:00', 'dddd, MMMM DD hh:mm A', 'Saturday, December 07 12:05 AM'],
  ['2024-04-07T12:00:00', 'MM-DD-YYYY hh A', '04-07-2024 12 PM'],
  ['soon', undefined, ''],
  [null, undefined, ''],
])('%s as %s is %j', (date, pattern, text) => expect(formatDate(date, pattern)).toBe(text));

test.each([
  ['2024-03-01T00:01:00', '12:01 AM'],
  ['2024-02-29T23:59:00', 'Yesterday'],
  ['2024-02-29T00:00:00', 'Yesterday'],
  ['2024-02-24T10:00:00', 'Saturday'],
  ['2024-02-23T10:00:00', 'Feb 23, 2024'],
])('just after midnight on the first of March, a message of %s shows %s', (date, text) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 1, 0, 30) });
  expect(formatLatestMessageDate(date)).toBe(text);
  jest.useRealTimers();
});
