import { delayPromise } from '#/foundation/async';
import type { UpdateService } from '#/platform/updates/types';

const answer = <T>(value: T) => delayPromise(500).then(() => value);

/** A development build gets its code from the development server, and the real service refuses it. */
export const MockedUpdates: UpdateService = {
  updateGroupId: undefined,
  check: () => answer({ isAvailable: false }),
  fetch: () => answer({ isNew: true }),
  reload: () => answer(undefined),
};
