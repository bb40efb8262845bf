/*
 * Connects the real chat client to the service's chat code without a network. Requests call the
 * matching endpoint directly, and sockets pass events as function calls. Data is copied through
 * JSON and socket callbacks come a microtask later, so the client sees much of what a real
 * connection would show it.
 */
import { randomUUID } from 'node:crypto';
import { createChatClient } from '#/domains/messages/client/createChatClient';
import { ChatRefusal, type Transport } from '#/domains/messages/client/transport';
import { findEndpoint } from '../../service/src/features/chat/api';
import { acceptSocket } from '../../service/src/features/chat/connections';
import { issueChatToken } from '../../service/src/features/chat/tokens';
import { takeFault } from '../../service/src/kit/faults';
import { HttpError } from '../../service/src/kit/http';
import { receive } from '../../service/src/kit/inbox';
import type { World } from '../../service/src/kit/world';

/**
 * The copy keeps the two sides from sharing objects, and drops what JSON can't carry, such as
 * undefined fields.
 */
const overTheWire = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
const soon = (step: () => void) => void Promise.resolve().then(step);

/** Reaches the local service's chat in this process. It heeds the controls `fail` and `dropSockets`. */
export const chatTransport = (world: World): Transport => ({
  async request({ method, path, payload, token }) {
    const { name, call } = findEndpoint(method, path);
    // This comes before the fault is taken, so requests that then fail are handed over as well.
    receive(world, 'requests', { name, variables: payload, url: path, headers: {} });
    const fault = await takeFault(world, name);
    if (fault?.network) throw new TypeError('Network request failed');
    if (fault?.status) throw new ChatRefusal(fault.status, fault.body ?? '');
    try {
      const answer = overTheWire(call(world, token, overTheWire(payload)));
      // The call has already taken effect here, yet the client sees the same error as when the
      // network fails beforehand.
      if (fault?.loseAnswer) throw new TypeError('Network request failed');
      return answer;
    } catch (error) {
      throw error instanceof HttpError ? new ChatRefusal(error.status, error.message) : error;
    }
  },

  openSocket({ onOpen, onEvent, onClose }) {
    function close() {
      // Unhooked first, so a later dropSockets doesn't close this socket again.
      world.events.off('dropSockets', close);
      connection.end();
      soon(onClose);
    }
    const connection = acceptSocket(world, {
      close,
      send(event) {
        // Copied at the time of sending, so later changes to the event don't reach the client.
        const sent = overTheWire(event);
        soon(() => onEvent(sent));
      },
    });
    world.events.on('dropSockets', close);
    // Deferred, so the caller holds the returned socket before it hears that it is open.
    soon(onOpen);
    return { send: connection.receive, close };
  },
});

/**
 * Issues a token for the user and resolves once the client is connected.
 */
export async function connectChatClient(world: World, userId: string, transport = chatTransport(world)) {
  const client = createChatClient(transport, randomUUID);
  await client.connectUser({ id: userId }, issueChatToken(world, userId));
  return client;
}
