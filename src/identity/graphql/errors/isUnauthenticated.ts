import { CombinedGraphQLErrors } from '@apollo/client';
import { ApolloErrors } from './ApolloErrors';

export const isUnauthenticated = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ extensions }) => extensions?.code === ApolloErrors.Unauthenticated);
