import { getSupportLink } from './supportLink';

jest.mock('#/foundation/config', () => ({ Config: { supportUrlOrigin: 'https://help' } }));

test.each([
  ['en', 'https://help', undefined, 'https://help/hc/en-us/'],
  ['fr', 'https://help', '/articles/a', 'https://help/hc/fr/articles/a'],
  ['de', 'https://other', '/x/requests/new?form=1', 'https://other/hc/de/requests/new'],
  ['en', 'https://other', '/articles/a', 'https://other/hc/en-us'],
] as const)('%s at %s with %s is %s', (language, origin, pathname, link) => {
  expect(getSupportLink({ language, origin, pathname })).toBe(link);
});
