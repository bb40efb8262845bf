import { log } from '#/foundation/logging';
import { openURL } from '#/platform/links';
import { isWebOrMailAddress, openOutside } from './openOutside';

jest.mock('#/platform/links', () => ({ openURL: jest.fn() }));
jest.mock('#/foundation/logging', () => ({ EventIds: {}, log: { warn: jest.fn() } }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://example.com/a', true],
  ['HTTP://example.com', true],
  ['javascript:alert(1)//https://example.com', false],
  [' javascript:alert(1)', false],
  ['intent://scan#Intent;end', false],
  ['tavro://library', false],
  ['mailto:ann@example.com', false],
  ['', false],
])('"%s" is opened: %s', async (address, isOpened) => {
  await openOutside(address);
  expect(openURL).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  expect(log.warn).toHaveBeenCalledTimes(isOpened ? 0 : 1);
});

test('a refusal by the system is logged, not thrown', async () => {
  jest.mocked(openURL).mockRejectedValueOnce(new Error('No mail application'));
  await openOutside('mailto:ann@example.com', isWebOrMailAddress);
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(log.warn).toHaveBeenCalledTimes(1);
});
