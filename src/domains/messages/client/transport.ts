import type { ChatEvent, ChatUser } from './types';

export type Method = 'GET' | 'POST' | 'DELETE';
type ChatRequest = {
  method: Method;
  path: string;
  payload: object;
  token: string;
  signal: AbortSignal;
};

export type SocketMessage =
  | { type: 'connect'; user: ChatUser; token: string }
  | { type: 'health.check' }
  /** What is in front of the member: channels, as "type:id", and the comments on shared tracks, as "type:id/assetId". */
  | { type: 'reading'; places: string[] };

type SocketHandlers = { onOpen(): void; onEvent(event: ChatEvent): void; onClose(): void };
export type Socket = { send(message: SocketMessage): void; close(): void };

/** The way to the chat service. */
export type Transport = {
  request(request: ChatRequest): Promise<unknown>;
  openSocket(handlers: SocketHandlers): Socket;
};

/** The service has answered, and not with a yes. */
export class ChatRefusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.name = 'ChatRefusal';
    this.status = status;
  }
}

export const isNotFound = (error: unknown) => error instanceof ChatRefusal && error.status === 404;

export const isUnknownToken = (error: unknown) => error instanceof ChatRefusal && error.status === 401;

/** Asking again would only get the same answer. */
export const isFinalRefusal = (error: unknown) => error instanceof ChatRefusal && error.status < 500;
