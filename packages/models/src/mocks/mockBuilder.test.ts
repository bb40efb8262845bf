import { AccountGlobalStatusEnum, AccountStatus, aRelease, mockBuilder, Release } from '..';

/** What only untyped code can ask for. */
const read = (builder: object, name: string) => Reflect.get(builder, name);

function failureOf(action: () => unknown) {
  try {
    action();
  } catch (failure) {
    return failure;
  }
  return undefined;
}

test('setters chain and write into the record itself, and the last call wins', () => {
  const status = new AccountStatus();
  const builder = mockBuilder(status);
  expect(
    builder
      .withOverduePayments([])
      .withGlobalStatus(AccountGlobalStatusEnum.Active)
      .withOverduePayments(null),
  ).toBe(builder);
  expect(status).toEqual({ globalStatus: 'Active', overduePayments: null });
});

test('everything else acts on the record as if the builder were not there', () => {
  const record: { id?: string; withdrawn: boolean; name: string } = { id: '1', withdrawn: true, name: 'a' };
  const builder = mockBuilder(record);
  builder.name = 'b';
  delete builder.id;
  expect(JSON.stringify(builder)).toBe('{"withdrawn":true,"name":"b"}');
  expect(record).toEqual({ withdrawn: true, name: 'b' });
  expect(read(builder, 'unknown')).toBeUndefined();
  expect(aRelease()).toBeInstanceOf(Release);
});

test.each([
  ['withUrl', { url: null }, { url: 1 }],
  ['withurl', { url: null }, { url: 1 }],
  ['withUrl', { url: null, Url: null }, { url: null, Url: 1 }],
  ['withUrl', { url: undefined }, { url: 1 }],
  ['withUrl', Object.create({ url: null }), { url: 1 }],
])('%s on %j gives %j', (name, record, expected) => {
  read(mockBuilder(record), name)(1);
  expect(record).toEqual(expected);
});

test.each([
  ['withInvoiceNumber', 'invoiceNumber', 'AccountStatus', new AccountStatus()],
  ['withErrors', 'errors', 'Release', new Release('1', 'a', '2020')],
  ['with', '', 'Object', { url: null }],
  ['withURL', 'uRL', 'Object', { url: null }],
  ['withToString', 'toString', 'Object', {}],
  ['withConstructor', 'constructor', 'AccountStatus', new AccountStatus()],
  ['withId', 'id', 'object', Object.create(null)],
])('asking for %s throws a bare text that names "%s" and %s', (name, field, type, record) => {
  expect(failureOf(() => read(mockBuilder(record), name))).toBe(
    `Property '${field}' doesn't exist for object ${type}`,
  );
});

test('the compiler knows the setters and their types', () => {
  // @ts-expect-error A year is a number.
  aRelease().withCompositionYear('2017');
  // @ts-expect-error A release has no such field.
  expect(failureOf(() => aRelease().withColour)).toMatch('colour');
});
