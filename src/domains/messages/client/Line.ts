import type { Socket, SocketMessage, Transport } from './transport';
import type { ChatEvent } from './types';
import { growingWait } from './waits';

const PingEveryMs = 25_000;
const AnswerWithinMs = 8000;

type Options = {
  transport: Transport;
  greeting: SocketMessage;
  /** The service has accepted a socket. Whatever happened before it is unknown. */
  onConnected(): void;
  onEvent(event: ChatEvent): void;
  /** Not even the first socket was accepted; the line doesn't try again. */
  onFailed(): void;
};

/** One socket after the other. A phone's socket often dies without closing, so silence counts as a cut. */
export class Line {
  private readonly options: Options;
  private socket: Socket | undefined;
  /** The one thing that is waited for: the next ping, an answer, or the next try. */
  private timer: ReturnType<typeof setTimeout> | undefined;
  private phase: 'opening' | 'open' | 'pinged' | 'waiting' | 'closed' = 'opening';
  private hasEverConnected = false;
  private failures = 0;

  constructor(options: Options) {
    this.options = options;
  }

  open() {
    let expected = 1;
    const socket = this.options.transport.openSocket({
      onOpen: () => socket === this.socket && socket.send(this.options.greeting),
      onClose: () => socket === this.socket && this.lose(),
      onEvent: (event) => {
        if (socket !== this.socket) return;
        if (event.sequence === expected++) this.receive(event);
        else this.lose();
      },
    });
    this.socket = socket;
    this.enter('opening', AnswerWithinMs, () => this.lose());
  }

  /** What can't be said now is dropped: `onConnected` is the time to say it again. */
  send(message: SocketMessage) {
    if (this.phase === 'open' || this.phase === 'pinged') this.socket?.send(message);
  }

  wake() {
    this.failures = 0;
    if (this.phase === 'waiting') this.open();
    else if (this.phase === 'open') this.ping();
  }

  close() {
    const { socket } = this;
    this.socket = undefined;
    this.phase = 'closed';
    clearTimeout(this.timer);
    socket?.close();
  }

  private enter(phase: Line['phase'], ms: number, then: () => void) {
    this.phase = phase;
    clearTimeout(this.timer);
    this.timer = setTimeout(then, ms);
  }

  private ping() {
    this.enter('pinged', AnswerWithinMs, () => this.lose());
    this.send({ type: 'health.check' });
  }

  private receive(event: ChatEvent) {
    const isFirst = this.phase === 'opening';
    // Only an answer proves the line in both directions.
    if (event.type === 'health.check') this.enter('open', PingEveryMs, () => this.ping());
    this.options.onEvent(event);
    if (!isFirst) return;
    this.hasEverConnected = true;
    this.failures = 0;
    this.options.onConnected();
  }

  private lose() {
    this.close();
    if (this.hasEverConnected) this.enter('waiting', growingWait(this.failures++), () => this.open());
    else this.options.onFailed();
  }
}
