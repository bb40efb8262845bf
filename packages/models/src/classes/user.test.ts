/*
 * Checks how a user's name and initials are built when parts are missing, empty or padded with
 * spaces.
 */
import { User } from './user';

// For ' Ann' the first character is a space, which trimming removes, leaving 'S'. For 'Ann ' the
// inner double space stays in the name.
test.each([
  ['Ann', 'sommer', 'Ann sommer', 'As'],
  ['Ann', null, 'Ann', 'A'],
  [undefined, 'Sommer', 'Sommer', 'S'],
  ['', null, '', ''],
  [' Ann', 'Sommer', 'Ann Sommer', 'S'],
  ['Ann ', 'Sommer', 'Ann  Sommer', 'AS'],
])('%j %j is called %j, with the initials %j', (firstName, lastName, name, initials) => {
  // Compares only the two derived fields and ignores the others.
  expect(new User('1', firstName, lastName, false)).toMatchObject({ name, initials });
});
