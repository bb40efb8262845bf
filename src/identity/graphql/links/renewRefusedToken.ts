import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap, NEVER } from 'rxjs';
import { isUnauthenticated } from '../errors/isUnauthenticated';

/**
 * A session can end elsewhere long before its token is due, as when the member deletes the account in another tab.
 * A renewal shows it: either the operation is sent again with the new token, or the session ends here too.
 */
export const renewRefusedToken = (getAccessToken: (refused: string) => Promise<string | null>) =>
  new ErrorLink(({ error, result, operation, forward }) => {
    const { authorization } = (operation.getContext().headers ?? {}) as { authorization?: string };
    if (!authorization || !result || !isUnauthenticated(error)) return undefined;
    const renewed = getAccessToken(authorization.replace('Bearer ', ''));
    return from(renewed).pipe(mergeMap((token) => (token ? forward(operation) : NEVER)));
  });
