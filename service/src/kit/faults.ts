import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { GraphQLError } from 'graphql';
import { send } from './http';
import { problem } from './problems';
import { defineMemory, type World } from './world';

export type Fault = {
  /** A GraphQL operation's name, or a route's. */
  name: string;
  /** How many of the next calls it hits; one unless told. */
  times?: number;
  /** Waits first. Alone, it only slows the call down. */
  delayMs?: number;
  /** Breaks the connection. */
  network?: boolean;
  /** GraphQL over HTTP, and the chat: runs the operation, and then breaks the connection. */
  loseAnswer?: boolean;
  /** Answers with this status and `body`. */
  status?: number;
  body?: string;
  /** GraphQL: answers with this data. */
  data?: unknown;
  /** GraphQL: refuses with this problem type, or with a plain error of this message. */
  problem?: string;
  error?: string;
  extensions?: Record<string, unknown>;
};

export const faults = defineMemory((): Fault[] => []);

/** Uses up the next fault set for `name`, after its delay. */
export async function takeFault(world: World, name: string) {
  const fault = faults(world).find((candidate) => candidate.name === name && candidate.times !== 0);
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.delayMs) await sleep(fault.delayMs, undefined, { ref: false });
  return fault;
}

/** Not just a hang-up: a browser silently sends a request again when a kept connection dies before the first byte. */
export const breakConnection = (response: ServerResponse) =>
  void response.socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');

/** True when the fault has answered the request. */
export function answerTransportFault(response: ServerResponse, fault: Fault | undefined) {
  if (fault?.network) breakConnection(response);
  else if (fault?.status) send(response, fault.status, 'application/json', fault.body ?? '{}');
  else return false;
  return true;
}

export function graphqlFaultResult(fault: Fault | undefined) {
  if (fault?.problem) return { data: null, errors: [problem(fault.problem, fault.extensions)] };
  if (fault?.error)
    return { data: null, errors: [new GraphQLError(fault.error, { extensions: fault.extensions })] };
  return fault?.data ? { data: fault.data } : undefined;
}
