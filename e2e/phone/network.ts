/*
 * Carries the script's HTTP and WebSocket traffic over Node's fetch and the ws library. A
 * NativeRequest fills the NativeResponse it was made with, which the script then reads. Sockets
 * are known by the ids that the script passes in, and report back through `tell`.
 */
import { WebSocket } from 'ws';
import { SharedObject } from './expo';

class NativeResponse extends SharedObject {
  /**
   * Unset until start() has resolved; reading the status, headers or body before that throws.
   */
  answer?: Response;

  get _rawHeaders() {
    return [...this.answer!.headers];
  }
  get status() {
    return this.answer!.status;
  }
  get url() {
    return this.answer!.url;
  }
  text() {
    return this.answer!.text();
  }
  arrayBuffer() {
    return this.answer!.arrayBuffer();
  }
}

class NativeRequest {
  private readonly stop = new AbortController();

  constructor(private readonly response: NativeResponse) {}
  async start(url: string, { method, headers }: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
    // Resolves when the headers are in. The signal also covers a body that is still being read.
    this.response.answer = await fetch(url, { method, headers, body, signal: this.stop.signal });
  }
  cancel() {
    this.stop.abort();
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };

export function createSockets(tell: (event: string, payload: object) => void) {
  const sockets = new Map<number, WebSocket>();
  return {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const socket = new WebSocket(url, protocols ?? []);
      sockets.set(id, socket);
      // Listeners attached after the constructor miss nothing, as ws connects asynchronously.
      socket.on('open', () => tell('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (data) =>
        tell('websocketMessage', { id, type: 'text', data: (data as Buffer).toString() }),
      );
      socket.on('close', (code, reason) => tell('websocketClosed', { id, code, reason: String(reason) }));
      socket.on('error', ({ message }) => tell('websocketFailed', { id, message }));
    },
    // An unknown id is ignored, but ws throws while the socket is still connecting, so sending has
    // to wait for websocketOpen.
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };
}
