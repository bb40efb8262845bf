import { delayPromise } from '#/foundation/async';
import { isNetworkFailure } from '../graphql/errors/isNetworkFailure';

const PauseMs = 500;

/** For the steps behind the identity provider's page: one lost request would cost the member the whole sign-in. */
export async function againIfLost<Answer>(request: () => Promise<Answer>) {
  try {
    return await request();
  } catch (error) {
    if (!isNetworkFailure(error)) throw error;
    await delayPromise(PauseMs);
    return request();
  }
}
