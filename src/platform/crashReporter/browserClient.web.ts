import Bugsnag from '@bugsnag/browser';
import { buildInfo } from '#/platform/buildInfo';
import { isLayoutNotice } from './isLayoutNotice.web';
import type { CrashReporter, StartOptions } from './types';

function start({ codeBundleId, ...options }: StartOptions) {
  const { crashReportsApiKey, crashReportsNotifyUrl, crashReportsSessionsUrl } = buildInfo.deployment.shared;
  Bugsnag.start({
    ...options,
    apiKey: crashReportsApiKey,
    endpoints: { notify: crashReportsNotifyUrl, sessions: crashReportsSessionsUrl },
    appVersion: buildInfo.version,
    releaseStage: buildInfo.isDevBuild ? 'development' : 'production',
    // What only the browser's client does: note every click, quote the page's scripts, stop after ten reports.
    enabledBreadcrumbTypes: ['error', 'log', 'manual', 'navigation', 'request', 'state'],
    trackInlineScripts: false,
    maxEvents: 100,
  });
  Bugsnag.addOnError((event) => !isLayoutNotice(event.errors[0]?.errorMessage));
  Bugsnag.addOnError((event) => void (event.app.codeBundleId = codeBundleId));
}

export const browserClient: CrashReporter = Object.assign({}, Bugsnag, { start });
