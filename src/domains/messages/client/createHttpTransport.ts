import { ChatRefusal, type Transport } from './transport';

const AnswerTimeoutMs = 15_000;

export function createHttpTransport(baseUrl: string, apiKey: string): Transport {
  const addressOf = (path: string) => `${baseUrl}${path}?api_key=${apiKey}`;

  return {
    async request({ method, path, payload, token, signal }) {
      const json = JSON.stringify(payload);
      const request = new AbortController();
      const abort = () => request.abort();
      const timeout = setTimeout(abort, AnswerTimeoutMs);
      signal.addEventListener('abort', abort);
      try {
        const hasBody = method === 'POST';
        const response = await fetch(
          addressOf(path) + (hasBody ? '' : `&payload=${encodeURIComponent(json)}`),
          {
            method,
            headers: { Authorization: token, 'Content-Type': 'application/json' },
            ...(hasBody && { body: json }),
            signal: request.signal,
          },
        );
        if (!response.ok) throw new ChatRefusal(response.status, await response.text());
        return await response.json();
      } finally {
        clearTimeout(timeout);
        signal.removeEventListener('abort', abort);
      }
    },

    openSocket({ onOpen, onEvent, onClose }) {
      const socket = new WebSocket(addressOf('/connect').replace(/^http/, 'ws'));
      socket.addEventListener('open', onOpen);
      socket.addEventListener('message', ({ data }) => onEvent(JSON.parse(data)));
      socket.addEventListener('close', onClose);
      return { send: (message) => socket.send(JSON.stringify(message)), close: () => socket.close() };
    },
  };
}
