import { CombinedGraphQLErrors } from '@apollo/client';

/** A refusal of the backend: its problem type, and the fields that this type brings. */
type ProblemDetails = { type: string; [field: string]: unknown };

const graphQLErrorsOf = (error: unknown) => (CombinedGraphQLErrors.is(error) ? error.errors : []);

const problemsOf = (error: unknown) =>
  graphQLErrorsOf(error).flatMap(({ extensions }) =>
    typeof extensions?.type === 'string' ? [extensions as ProblemDetails] : [],
  );

export class BaseApolloErrorsHelper {
  getFirstProblemDetailsError(error: unknown) {
    return problemsOf(error)[0] ?? null;
  }

  getProblemDetailsTypes(error: unknown) {
    return problemsOf(error).map(({ type }) => type);
  }

  isProblemDetailsError(error: unknown, types: string | readonly string[]) {
    return problemsOf(error).some(({ type }) => [types].flat().includes(type));
  }
}

export const ApolloErrorsHelper = new BaseApolloErrorsHelper();

/** The name at the end of the first error's problem type, to compare with `ErrorType`. */
export function getErrorType(error: unknown) {
  const type = graphQLErrorsOf(error)[0]?.extensions?.type;
  return typeof type === 'string' ? type.split('/').at(-1) : undefined;
}
