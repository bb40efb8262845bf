import { InternalError, ResponseError } from '.';

const refusal = (n: number) => ({ errorCode: `c${n}`, errorMessage: `m${n}`, field: `f${n}` });
const answer = (MgModelState: ReturnType<typeof refusal>[]) => ({
  status: 400,
  data: { MgCode: 'C', MgReason: 'R', MgModelState },
});

test.each([
  [undefined, { httpCode: undefined, code: undefined, message: undefined, errors: [] }],
  [answer([]), { httpCode: 400, code: 'C', message: 'R', errors: [] }],
  [
    answer([refusal(1), refusal(2)]),
    { httpCode: 400, code: 'c1', message: 'm1', errors: [{ field: 'f1' }, { field: 'f2' }] },
  ],
])('the answer %j becomes %j', (response, error) => {
  expect(ResponseError.fromMonolith(response)).toMatchObject(error);
});

test('only null and undefined count as missing', () => {
  for (const value of [0, false, '']) InternalError.validatesIsDefined(value);
  for (const value of [null, undefined]) {
    expect(() => InternalError.validatesIsDefined(value)).toThrow(
      expect.objectContaining({ status: -1001, message: '' }),
    );
  }
});
