/*
 * Sends one GraphQL operation as a plain POST with the given token and returns its data, or
 * throws. It goes through `againIfLost` and the shared deadline, so it needs no Apollo client
 * instance.
 */
import { CombinedGraphQLErrors, type TypedDocumentNode } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { getOperationAST, type FormattedExecutionResult } from 'graphql';
import { Config } from '#/foundation/config';
import { randomUUID } from '#/platform/crypto';
import { againIfLost } from '../againIfLost';
import { postWithDeadline } from '../postWithDeadline';

/** For the two operations that come before a user, and so before their GraphQL client, exists. */
export async function askBackend<Data, Variables>(
  token: string,
  document: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) {
  // Built once, outside the callback, so a repeated request would carry the same correlation id.
  const headers = {
    'Content-Type': 'application/json',
    'X-CorrelationId': randomUUID(),
    authorization: `Bearer ${token}`,
  };
  const operationName = getOperationAST(document)?.name?.value;
  const body = JSON.stringify({ operationName, query: print(document), variables });
  const { status, json } = await againIfLost(() => postWithDeadline(Config.apiUrl, headers, body));
  const { data, errors } = json as FormattedExecutionResult<Data>;
  // Errors win over data, so a partial answer is thrown away. They are thrown in Apollo's own
  // class, and `AuthService.getUser` examines them to see whether the token was refused.
  if (errors?.length) throw new CombinedGraphQLErrors({ errors });
  if (!data) throw new Error(`No data in an answer with status ${status}`);
  return data;
}
