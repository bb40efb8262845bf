/** An action that goes on until the test ends it, one way or the other. */
export function pendingAction<Result = void>() {
  let resolve!: (result: Result) => void;
  let reject!: (error: unknown) => void;
  const outcome = new Promise<Result>((...settle) => ([resolve, reject] = settle));
  return { run: jest.fn(() => outcome), resolve, reject };
}
