/*
 * Pairs texts with the expected verdict, including quoted names, a bracketed numeric host and a
 * trailing second line.
 */
import { EmailRegExp } from './emailRegExp';

test.each([
  ['zoë.k+demo@mail.example.com', true],
  ['"two words"@example.com', true],
  ['a@[10.0.0.1]', true],
  ['a@example.c', false],
  ['a..b@example.com', false],
  ['a@exämple.com', false],
  ['a@example.com\nb', false],
])('%j is an address: %s', (text, isAddress) => expect(EmailRegExp.test(text)).toBe(isAddress));
