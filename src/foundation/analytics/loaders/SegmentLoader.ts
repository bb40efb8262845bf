import { ScriptLoader } from './ScriptLoader';
import { waitAtMost, type AnalyticsHost, type HostClient } from '../host';

const LoadCapMs = 6000;
const QueuedMethods = ['identify', 'alias', 'track', 'page', 'on', 'ready', 'reset'];
const TestHost = /^localhost$|-(dev|demo|partner)\./;

/** The library's own stub: a list of calls, which the library replays once it has loaded. */
function createStub() {
  const calls: unknown[][] = [];
  const methods = QueuedMethods.map((name) => [
    name,
    (...args: unknown[]) => void calls.push([name, ...args]),
  ]);
  return Object.assign(calls, Object.fromEntries(methods), {
    invoked: true,
    SNIPPET_VERSION: '4.1.0',
  }) as HostClient;
}

/** Brings the analytics library into a web page. On the phone the client is there already, and this stays idle. */
export class SegmentLoader {
  constructor(private readonly host: AnalyticsHost | undefined) {
    if (host && !host.analytics?.initialize && !host.analytics?.invoked) host.analytics = createStub();
  }

  load(writeKey: string) {
    const { host } = this;
    if (!host) return Promise.resolve();
    const origin = `https://analytics${TestHost.test(host.location?.hostname ?? '') ? '-dev' : ''}.tavro.example`;
    new ScriptLoader()
      .loadScript(`${origin}/analytics.js/v1/${writeKey}/analytics.min.js`)
      .catch(console.warn);
    return waitAtMost(LoadCapMs, (done) => host.analytics?.ready(done));
  }
}
