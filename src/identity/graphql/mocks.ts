import { CombinedGraphQLErrors, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import type { MockLink } from '@apollo/client/testing';
import { GraphQLError } from 'graphql';

export class GraphqlMockState {
  called = false;
  calledCount = 0;
  constructor(readonly name: string) {}
}

type Answer<Data, Variables> = (variables: Variables) => { data?: Data; errors?: readonly GraphQLError[] };

type Reply<Data, Variables> = {
  graphQLErrors?: readonly GraphQLError[];
  networkError?: Error;
  delay?: number;
  newData?: Answer<Data, Variables>;
};

type Defaults<Data, Variables> = Reply<Data, Variables> & {
  query: TypedDocumentNode<Data, Variables>;
  variables?: NoInfer<Variables>;
  result?: NoInfer<Data>;
};

type Overrides<Data, Variables> = Reply<Data, Variables> & {
  variables?: Partial<Variables>;
  variableMatcher?: (variables: Variables) => boolean;
  result?: Partial<Data> | null;
  resultFunction?: Answer<Data, Variables>;
  maxUsageCount?: number;
  state?: GraphqlMockState;
};

export const apolloMockBuilder =
  <Data, Variables extends OperationVariables>(defaults: Defaults<Data, Variables>) =>
  (overrides: Overrides<Data, Variables> = {}) => {
    const { state, variableMatcher, maxUsageCount } = overrides;
    const error = overrides.networkError ?? defaults.networkError;
    const answer = overrides.newData ?? defaults.newData ?? overrides.resultFunction;
    const fixedAnswer = {
      data: overrides.result === null ? undefined : { ...defaults.result, ...overrides.result },
      errors: overrides.graphQLErrors ?? defaults.graphQLErrors,
    };
    const result = (variables: Variables) => {
      if (state) Object.assign(state, { called: true, calledCount: state.calledCount + 1 });
      return answer?.(variables) ?? fixedAnswer;
    };
    return {
      request: {
        query: defaults.query,
        variables: variableMatcher ?? { ...defaults.variables, ...overrides.variables },
      },
      // The mocked provider refuses a reply that has both.
      ...(error ? { error } : { result }),
      delay: overrides.delay ?? defaults.delay,
      maxUsageCount,
    } as MockLink.MockedResponse<Data, Variables>;
  };

export const aGraphQLError = (type: string, extensions: Record<string, unknown> = {}) =>
  new GraphQLError(type, { extensions: { ...extensions, type } });

export const aGraphQLErrorWithoutException = (message: string) => new GraphQLError(message);

/** What a caller of the client catches: the reply's errors together, or else the transport's own failure. */
export const anApolloError = ({ graphQLErrors = [], networkError }: Reply<never, never>): Error =>
  networkError && graphQLErrors.length === 0
    ? networkError
    : new CombinedGraphQLErrors({ errors: graphQLErrors });
