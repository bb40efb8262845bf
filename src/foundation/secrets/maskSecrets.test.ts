/*
 * Checks masking in texts and in object trees. The secrets are written as S3 throughout, so a leak
 * shows up as that text in the result.
 */
import { maskSecrets, maskSecretsInText } from '.';

// The rows cover plain, percent-encoded and twice-encoded forms. A signed address loses its whole
// query, others only the secret value, and the last row shows that the mere word 'token' changes
// nothing.
test.each([
  ['tavro://projects/1?privateToken=S3&tab=2', 'tavro://projects/1?privateToken=***&tab=2'],
  ['tavro://auth-callback?code=S3&state=x', 'tavro://auth-callback?code=***&state=x'],
  ['GET https://h/a.wav?X-Amz-Credential=S3&X-Amz-Signature=S3 failed', 'GET https://h/a.wav?*** failed'],
  ['https://h/a?expires=1&signature=S3', 'https://h/a?***'],
  ['?next=%2Fp%3Ftoken%3DS3%26a%3D1', '?next=%2Fp%3Ftoken%3D***%26a%3D1'],
  ['refused Bearer a.S3-_ twice', 'refused Bearer *** twice'],
  ['bad eyJhbGciOi.eyJzdWIi.S3', 'bad ***'],
  ['{"refresh_token": "S\\"3","a":"b"}', '{"refresh_token": "***","a":"b"}'],
  [JSON.stringify('{"Password":"S3","a":"b"}'), JSON.stringify('{"Password":"***","a":"b"}')],
  ['Is the token there? See https://h/a?page=2', 'Is the token there? See https://h/a?page=2'],
])('%s becomes %s', (text, masked) => expect(maskSecretsInText(text)).toBe(masked));

test('secrets go at any depth, also from what hangs on an error, and the original stays as it was', () => {
  const request = {
    headers: { Authorization: 'S3' },
    list: [{ publicToken: 'S3', hasToken: true, token: null }],
  };
  const error = Object.assign(new TypeError('at /a?token=S3', { cause: new Error('inner') }), { request });

  const masked = maskSecrets({ error });

  // Searches the whole output, so it also covers the error's message and stack, which
  // `toMatchObject` below doesn't mention.
  expect(JSON.stringify(masked)).not.toContain('S3');
  expect(masked).toMatchObject({
    error: {
      name: 'TypeError',
      cause: { message: 'inner' },
      request: { list: [{ hasToken: true, token: null }] },
    },
  });
  expect(request.headers.Authorization).toBe('S3');
});

// `shared` appears twice side by side and is copied both times; only `self`, which leads back to
// an object still being copied, is a cycle.
test('what JSON cannot hold is described, and an object met twice is no cycle', () => {
  const shared = { n: 1n };
  const value = {
    twice: [shared, shared],
    get broken() {
      throw new Error('no');
    },
  };
  expect(maskSecrets(Object.assign(value, { self: value }))).toEqual({
    twice: [{ n: '1' }, { n: '1' }],
    broken: '[Unreadable]',
    self: '[Circular]',
  });
});

// Twelve arrays of ten references each take little memory but unfold into 10^12 paths. With at
// most 500 objects copied, there are no more than 5,000 members of about 14 characters, some
// 70,000 in all.
test('a huge web of objects is cut short', () => {
  let web: object = {};
  for (let depth = 0; depth < 12; depth++) web = Array<object>(10).fill(web);
  expect(JSON.stringify(maskSecrets(web)).length).toBeLessThan(100_000);
});
