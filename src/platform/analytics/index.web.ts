import { randomUUID } from '#/platform/crypto';
import { firstScreen } from '#/platform/firstScreen';
import { describeOpeningLink, standInForNativeModule } from './nativeSide.web';
import type { AnalyticsClient, AnalyticsEvent, CreateAnalyticsClient } from './types';

const AnonymousIdKey = 'Analytics_AnonymousId';

function renewAnonymousId() {
  const id = randomUUID();
  try {
    sessionStorage.setItem(AnonymousIdKey, id);
  } catch (error) {
    console.warn('The anonymous id will not outlive this page.', error);
  }
  return id;
}

/** All tabs share the library's storage, so nothing that belongs to one session may lie there. */
const isOfSession = (key: string) => /-(userInfo|pendingEvents)$/.test(key);

const storePersistor = {
  get: async <State>(key: string) =>
    isOfSession(key) ? undefined : ((JSON.parse(localStorage.getItem(key) ?? 'null') ?? undefined) as State),
  async set(key: string, state: unknown) {
    if (!isOfSession(key)) localStorage.setItem(key, JSON.stringify(state));
  },
};

/**
 * The library loads after the first screen. The ids are kept here, because the first request needs them,
 * and because each tab has a session of its own.
 */
export const createAnalyticsClient: CreateAnalyticsClient = (options) => {
  let anonymousId = sessionStorage.getItem(AnonymousIdKey) ?? renewAnonymousId();
  let userId: string | undefined;

  standInForNativeModule();
  const enrich = (event: AnalyticsEvent) =>
    options.enrich({ ...event, anonymousId, userId: event.type === 'identify' ? event.userId : userId });
  const loading = firstScreen
    .whenDrawn()
    .then(() => import('./segmentClient'))
    .then((library) => library.createAnalyticsClient({ ...options, enrich, storePersistor }))
    .catch((error: unknown) => console.warn('The analytics client could not be loaded.', error));
  const whenLoaded = (call: (client: AnalyticsClient) => Promise<void>) =>
    loading.then((client) => (client ? call(client) : undefined));

  const link = describeOpeningLink();
  if (link) void whenLoaded((client) => client.track('Deep Link Opened', link));

  return {
    track: (name, properties) => whenLoaded((client) => client.track(name, properties)),
    identify(id, traits) {
      userId = id;
      return whenLoaded((client) => client.identify(id, traits));
    },
    async reset() {
      anonymousId = renewAnonymousId();
      userId = undefined;
      // Signing out waits for this call, and must not hang on a script that is still to come.
      whenLoaded((client) => client.reset()).catch((error: unknown) =>
        console.warn('The analytics client could not be reset.', error),
      );
    },
    getAnonymousId: () => anonymousId,
    getUserId: () => userId,
  };
};
