import { notificationStore } from '#/designsystem';
import { addMention, getDraft } from './drafts';
import { cursorAfterChange, findMentionQuery, insertMention, mentionedIn, suggestUsers } from './mentions';

const ann = { id: 'ann', name: 'Ann Sommer' };

test.each([
  ['@|', ''],
  ['hi @an|', 'an'],
  ['line\n@Ann So|', 'Ann So'],
  ['hi @b| and all', 'b'],
  ['ann@example|', undefined],
  ['@ |', undefined],
  ['@Ann Sommer hi|', undefined],
  ['/giphy :fire|', undefined],
])('%j searches for %j', (typed, search) =>
  expect(findMentionQuery(typed.replace('|', ''), typed.indexOf('|'))?.search).toBe(search),
);

test.each([
  ['hi  all', 'hi @ all', 4],
  ['hi @an all', 'hi @a all', 5],
  ['@An', '@Ann', 4],
  ['old', '@', 1],
])('from %j to %j the cursor ends at %i', (before, after, cursor) =>
  expect(cursorAfterChange(before, after)).toBe(cursor),
);

test('a name is found by the start of any of its words; the bot, the banned and the nameless never', () => {
  const users = [ann, { id: 'so', name: 'Sören' }, { id: 'jo', name: 'Jason' }, { id: 'x' }];
  const hidden = [
    { id: 'tavro-bot', name: 'Sobot' },
    { id: 'b', name: 'Sol', banned: true },
  ];
  expect(suggestUsers([...users, ...hidden], 'so').map(({ id }) => id)).toEqual(['ann', 'so']);
  expect(suggestUsers([...users, ...hidden], '')).toHaveLength(3);
});

test('a mention replaces what was typed of it, and ends when its name is deleted', () => {
  const inserted = insertMention('hi @an all', { search: 'an', start: 3, end: 6 }, ann);
  expect(inserted).toEqual({ text: 'hi @Ann Sommer all', cursor: 15 });
  expect(mentionedIn(inserted.text, [ann, ann])).toEqual([ann]);
  expect(mentionedIn('hi @Ann all', [ann])).toEqual([]);
});

test('the 26th person is refused, and the same one twice counts once', () => {
  const mention = (number: number) =>
    addMention('key', `${getDraft('key').text}@P${number}. `, { id: `${number}`, name: `P${number}.` });
  const toasts = () =>
    [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content);
  for (let number = 1; number <= 25; number++) mention(number);
  mention(3);
  expect(toasts()).toEqual([]);
  mention(26);
  expect(toasts()).toEqual(['You can only mention up to 25 people.']);
  expect(
    getDraft('key')
      .mentionedUsers.map(({ id }) => id)
      .at(-1),
  ).toBe('25');
});
