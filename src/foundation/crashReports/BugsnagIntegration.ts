/*
 * Passes errors, user, metadata, feature flags and screen changes to the crash reporter. Nearly
 * every call runs through `safeCall`, which does nothing until `start` has switched reporting on
 * and turns a throw into a console message. Breadcrumbs are filtered and scrubbed on their way in,
 * and reports are scrubbed before they leave.
 */
import { NavigationContainer } from '@react-navigation/native';
import { Config, getAppVersion, Updates } from '#/foundation/config';
import { crashReporter } from '#/platform/crashReporter';
import type { Breadcrumb } from '#/platform/crashReporter/types';
import { createTrackedContainer } from './createTrackedContainer';
import { scrubBreadcrumb, scrubReport } from './scrubbing';

let enabled = false;

/**
 * Gives `fallback` both when reporting is off and when the action throws. Only synchronous throws
 * are caught; a rejected promise passes through.
 */
function safeCall<Result>(action: () => Result, fallback: Result) {
  if (!enabled) return fallback;
  try {
    return action();
  } catch (error) {
    // Not through the logger, which would report it here again.
    console.error('Error in BugsnagIntegration', error);
    return fallback;
  }
}

const guarded = (action: () => unknown) => void safeCall(action, undefined);

/**
 * False drops the breadcrumb. Debug logs and the requests that deliver logs are left out, and the
 * rest is scrubbed in place before it is kept.
 */
function onBreadcrumb(breadcrumb: Breadcrumb) {
  const { severity, url } = (breadcrumb.metadata ?? {}) as { severity?: string; url?: unknown };
  if (breadcrumb.type === 'log' && severity === 'debug') return false;
  if (breadcrumb.type === 'request' && String(url).includes(Config.logLogglyUrl)) return false;
  scrubBreadcrumb(breadcrumb);
  return true;
}

function startClient() {
  // Without an update group the app runs the bundle it was built with.
  const group = Updates.updateGroupId;
  const link = group ? `${Config.updatesDashboardBaseUrl}/updates/${group}` : 'None, using embedded bundle';
  crashReporter.start({
    codeBundleId: group,
    metadata: { app: { versionTavro: getAppVersion(), versionUpdateGroupLink: link } },
    onBreadcrumb,
    onError: scrubReport,
  });
}

/** The logger hands over plain records, whose stack the client would replace by its own. */
function toReportable(error: unknown) {
  // Real errors pass unchanged, and primitives become text. A record such as { message: 'x' }
  // becomes an Error named 'Error', which takes over the record's stack if there is one.
  if (error instanceof Error) return error;
  if (typeof error !== 'object' || error === null) return String(error);
  const { name = 'Error', message, stack } = error as Partial<Error>;
  return Object.assign(new Error(message), { name }, stack ? { stack } : {});
}

/**
 * Made once for the module, because a new component type on each render would make React remount
 * the whole navigation tree.
 */
const TrackedNavigationContainer = createTrackedContainer((to, from) =>
  guarded(() => {
    crashReporter.setContext(to);
    crashReporter.leaveBreadcrumb('Navigation', { to, from }, 'navigation');
  }),
);

/** The one gateway to the crash reporter. It is off in local builds, and never fails its caller. */
export const BugsnagIntegration = {
  start() {
    // Has to come before `guarded`, which would otherwise skip starting the client.
    enabled = !Config.isLocalBuild;
    guarded(startClient);
  },
  // The flag is set on the report itself, so that a handled call can still be counted as
  // unhandled.
  notify: (error: unknown, unhandled = false) =>
    guarded(() => crashReporter.notify(toReportable(error), (report) => void (report.unhandled = unhandled))),
  setUser: (userId?: string) => guarded(() => crashReporter.setUser(userId)),
  addMetadata: (section: string, values: Record<string, unknown>) =>
    guarded(() => crashReporter.addMetadata(section, values)),
  addFeatureFlags: (flags: readonly { name: string; enabled: boolean }[]) =>
    guarded(() =>
      crashReporter.addFeatureFlags(
        flags.map((flag) => ({ name: flag.name, variant: flag.enabled ? '1' : '0' })),
      ),
    ),
  clearFeatureFlags: () => guarded(() => crashReporter.clearFeatureFlags()),
  /** The container to mount. Ask after `start`. */
  navigationContainerWrapper: () => safeCall(() => TrackedNavigationContainer, NavigationContainer),
  onBreadcrumb,
  safeCall,
};
