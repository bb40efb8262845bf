/**
 * Turns an error answer of the back end into records with uniform field names. The static
 * fromMonolith of ResponseError reads the body, converts its field entries through
 * ModelStateError, and picks one code and message to stand for the whole answer. All parts of the
 * input are optional, so a missing response, body or entry gives undefined fields and not an
 * exception.
 */
type MonolithEntry = { errorCode?: string; errorMessage?: string; field?: string };
type MonolithResponse = {
  status?: number;
  data?: { MgCode?: string; MgReason?: string; MgModelState?: (MonolithEntry | undefined)[] };
};

/** Why the REST back end refused one field. */
export class ModelStateError {
  constructor(
    readonly code?: string,
    readonly message?: string,
    readonly field?: string,
  ) {}

  /**
   * A missing entry still gives an object, with three undefined fields, so the list keeps its
   * length and order.
   */
  static fromMonolith(entry?: MonolithEntry) {
    return new ModelStateError(entry?.errorCode, entry?.errorMessage, entry?.field);
  }
}

/** An error answer of the REST back end: a plain record, without a name or a stack. */
export class ResponseError {
  constructor(
    readonly httpCode?: number,
    readonly code?: string,
    readonly message?: string,
    readonly errors: ModelStateError[] = [],
  ) {}

  /**
   * False for undefined and for an empty list. When true, the type becomes a list with at least
   * one element, which lets the caller read errors[0] without a further check.
   */
  static hasModelStateErrors(errors?: ModelStateError[]): errors is [ModelStateError, ...ModelStateError[]] {
    return Boolean(errors?.length);
  }

  static fromMonolith(response?: MonolithResponse) {
    const body = response?.data;
    // A missing MgModelState becomes an empty list, so errors is an array in any case.
    const errors = (body?.MgModelState ?? []).map((entry) => ModelStateError.fromMonolith(entry));
    // The first field error takes precedence over the general reason: with MgCode 'A' and a first
    // entry whose errorCode is 'B', the code is 'B'. Without entries it is 'A'.
    const { code, message } = ResponseError.hasModelStateErrors(errors)
      ? errors[0]
      : { code: body?.MgCode, message: body?.MgReason };
    // httpCode comes from the response itself, not from its body, and the full list goes along,
    // including the entry already used for code and message.
    return new ResponseError(response?.status, code, message, errors);
  }
}
