export enum InternalErrorEnum {
  nonNullExpected = -1001,
}

/** A broken expectation of our own. The logger keeps these off the remote log. */
export class InternalError extends Error {
  constructor(
    readonly status: InternalErrorEnum,
    readonly description: string,
  ) {
    super();
  }

  static validatesIsDefined<T>(value: T): asserts value is NonNullable<T> {
    if (value === null || value === undefined) {
      throw new InternalError(InternalErrorEnum.nonNullExpected, 'Non null or undefined value was expected');
    }
  }
}
