import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import type { Exchange } from './feature';

const MaxBodyBytes = 5_000_000;

/** Thrown by a route to answer with a status and a sentence. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

async function readText(request: IncomingMessage, maxBytes = MaxBodyBytes) {
  const chunks: Buffer[] = [];
  let size = 0;
  // To its end also when it is too large: a connection with an unread rest would take no answer.
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= maxBytes) chunks.push(chunk);
  }
  if (size > maxBytes) throw new HttpError(413, 'The body is too large.');
  return Buffer.concat(chunks).toString();
}

export async function readJson<T>(request: IncomingMessage, maxBytes?: number) {
  const text = await readText(request, maxBytes);
  try {
    return JSON.parse(text || '{}') as T;
  } catch {
    throw new HttpError(400, 'The body is not JSON.');
  }
}

export const readForm = async (request: IncomingMessage) => new URLSearchParams(await readText(request));

export function send(response: ServerResponse, status: number, type: string, body: string) {
  response
    .writeHead(status, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-store' })
    .end(body);
}

export const sendJson = (response: ServerResponse, value: unknown, status = 200) =>
  send(response, status, 'application/json', JSON.stringify(value ?? null));

export const redirect = (response: ServerResponse, location: string) =>
  void response.writeHead(303, { Location: location }).end();

/** The whole file or the asked range of it: without ranges a player can't seek. */
export async function sendFile(
  { request, response }: Exchange,
  path: string,
  headers: Record<string, string>,
  through = (bytes: AsyncIterable<Buffer>) => bytes,
) {
  const { size } = await stat(path);
  const [, from, to] = request.headers.range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  if (!from && !to) {
    response.writeHead(200, { ...headers, 'Accept-Ranges': 'bytes', 'Content-Length': size });
    return pipeline(createReadStream(path), through, response);
  }
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (start > end) return void response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
  response.writeHead(206, {
    ...headers,
    'Accept-Ranges': 'bytes',
    'Content-Range': `bytes ${start}-${end}/${size}`,
    'Content-Length': end - start + 1,
  });
  return pipeline(createReadStream(path, { start, end }), through, response);
}
