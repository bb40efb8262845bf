/*
 * Stands in for the update service in development builds, with fixed constants and canned answers.
 * The main calls answer after half a second, so the launch still passes through its waiting state.
 */
import { delayPromise } from '#/foundation/async';
import type { UpdateService } from '#/platform/updates/types';

const answer = <T>(value: T) => delayPromise(500).then(() => value);

const Constants = {
  isEnabled: false,
  updateId: '',
  channel: '',
  runtimeVersion: '',
  checkAutomatically: 'ON_LOAD',
  localAssets: {},
  isEmergencyLaunch: false,
  emergencyLaunchReason: '',
  launchDuration: 9999,
  isEmbeddedLaunch: false,
  isUsingEmbeddedAssets: false,
  manifest: {},
  createdAt: new Date('2022-01-01T00:00:00.000Z'),
  latestContext: {},
};

/** A development build gets its code from the development server, and the real service refuses it. */
export const MockedUpdates = {
  ...Constants,
  updateGroupId: undefined,
  // With no update on offer, the launch flow ends here and calls neither fetch nor reload.
  check: () => answer({ isAvailable: false }),
  fetch: () => answer({ isNew: true }),
  reload: () => answer(undefined),
  clearLogEntries: () => answer(undefined),
  readLogEntries: async () => [],
  getExtraParams: async () => ({}),
  setExtraParam: async () => {},
  // Callers still get a subscription they can remove, though no event is ever sent.
  addStateChangeListener: () => ({ remove() {} }),
} satisfies UpdateService & Record<string, unknown>;
