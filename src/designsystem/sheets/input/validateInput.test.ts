import { validateInput, type InputRules } from './validateInput';

const address = { regExpList: [/^a:/, /^b:/g], validationErrorMessage: 'No address', maxLength: 5 };

test.each<[string, InputRules, string | undefined]>([
  ['x'.repeat(255), {}, undefined],
  ['x'.repeat(256), {}, '255 characters maximum'],
  ['   ', {}, 'Value is required'],
  ['   ', { isOptional: true }, undefined],
  ['', {}, 'Value is required'],
  ['', address, 'No address'],
  ['', { ...address, isOptional: true }, undefined],
  ['b:1', address, undefined],
  ['b:2', address, undefined],
  ['c:1', address, 'No address'],
  ['c:1234', address, '5 characters maximum'],
])('case %#', (text, rules, error) => expect(validateInput(text, rules)).toBe(error));
