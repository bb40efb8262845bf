/*
 * Logs to the console and passes events on to Loggly, together with the page's address and the
 * identity of the visitor.
 */
import { getAnonymousId } from '#/foundation/analytics/pageContext';
import { consoleSink } from '#/foundation/logging/consoleSink';
import { LogService, type LogSettings } from '#/foundation/logging/LogService';
import type { DefaultProperties } from '#/foundation/logging/remote/logglyRecord';
import { LogglyService, type LogglySettings } from '#/foundation/logging/remote/LogglyService';
import { maskSecretsInText } from '#/foundation/secrets';

type Settings = LogSettings & DefaultProperties & { loggly: LogglySettings };

function topAddress() {
  try {
    return (window.top ?? window).location.href;
  } catch {
    // The page lies in a frame of another origin.
    return window.location.href;
  }
}

export class BrowserLogger extends LogService {
  constructor(settings: Settings, getUserId: () => string | undefined) {
    const loggly = new LogglyService(settings.loggly, settings, window);
    super(consoleSink, settings, (event) => {
      // Asked anew for each event, so a sign-in or sign-out shows from the next event on. The
      // anonymous id is used only while there is no user id.
      const userId = getUserId();
      const ids = userId ? { userId } : { anonymousId: getAnonymousId() };
      // Not awaited, so logging never holds up the caller.
      void loggly.send(event, { url: maskSecretsInText(topAddress()), ...ids });
    });
  }
}
