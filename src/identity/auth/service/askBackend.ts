import { CombinedGraphQLErrors, type TypedDocumentNode } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { getOperationAST, type FormattedExecutionResult } from 'graphql';
import { Config } from '#/foundation/config';
import { postWithDeadline } from '../postWithDeadline';

/** For the two operations that come before a user, and so before their GraphQL client, exists. */
export async function askBackend<Data, Variables>(
  token: string,
  document: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) {
  const { status, json } = await postWithDeadline(
    Config.apiUrl,
    { 'Content-Type': 'application/json', authorization: `Bearer ${token}` },
    JSON.stringify({
      operationName: getOperationAST(document)?.name?.value,
      query: print(document),
      variables,
    }),
  );
  const { data, errors } = json as FormattedExecutionResult<Data>;
  if (errors?.length) throw new CombinedGraphQLErrors({ errors });
  if (!data) throw new Error(`No data in an answer with status ${status}`);
  return data;
}
