import type { ChannelAction } from './channelReducer';
import type { ChatStore } from './createChatStore';
import { isFinalRefusal, isUnknownToken, type Method, type Transport } from './transport';
import type { ChannelState, EventHandler, Unsubscribe } from './types';
import { growingWait, wait } from './waits';

export type Session = ReturnType<typeof createSession>;

type Options = {
  transport: Transport;
  token: string;
  store: ChatStore;
  listen(handler: EventHandler): Unsubscribe;
  onUnknownToken(): void;
};

/** One user's time with the client. After its end, nothing that was started in it reaches the state. */
export function createSession({ transport, token, store, listen, onUnknownToken }: Options) {
  const ending = new AbortController();
  const { signal } = ending;
  let connections = 0;

  function requireWaiting(until: AbortSignal) {
    if (until.aborted) throw new Error('Nobody waits for this request any more');
  }

  /** `until` must abort with the session at the latest. */
  async function request<Answer>(method: Method, path: string, payload: object = {}, until = signal) {
    requireWaiting(until);
    try {
      const answer = await transport.request({ method, path, payload, token, signal: until });
      requireWaiting(until);
      return answer as Answer;
    } catch (error) {
      if (isUnknownToken(error)) onUnknownToken();
      throw error;
    }
  }

  return {
    signal,
    store,
    listen,
    request,
    end: () => ending.abort(),
    countConnection: () => ++connections,
    dispatch(cid: string, ...actions: ChannelAction[]) {
      if (!signal.aborted) store.dispatch(cid, ...actions);
    },

    /** An answer that was read before the socket came back may lack what no event will tell: it is asked again. */
    async readCurrent<Answer>(read: () => Promise<Answer>) {
      for (;;) {
        const askedDuring = connections;
        const answer = await read();
        if (askedDuring === connections) return answer;
      }
    },

    /** Ends with a success, a refusal, or the next connection, which starts its own catching up. */
    async keepTrying(job: () => Promise<unknown>) {
      const startedDuring = connections;
      for (let failures = 0; !signal.aborted && startedDuring === connections; failures++) {
        try {
          await job();
          return;
        } catch (error) {
          if (isFinalRefusal(error)) return;
          await wait(growingWait(failures), signal);
        }
      }
    },
  };
}

/** What the parts of one channel share. */
export type ChannelScope = {
  session: Session;
  cid: string;
  /** The channel's address at the service. */
  path: string;
  state(): ChannelState;
  dispatch(...actions: ChannelAction[]): void;
};

export const messagePath = (id: string) => `/messages/${encodeURIComponent(id)}`;
