import { openFile } from './privateStorage.web';
import type { OnBytesMoved, TransferResponse, TransferTask, UploadRequest } from './types';

// The phone's words for a broken connection, which the logs know to be no fault of ours.
const networkFailure = (cause?: unknown) => new TypeError('Network request failed', { cause });

function throwNetworkFailure(cause: unknown): never {
  throw networkFailure(cause);
}

function toTask(transfer: (signal: AbortSignal) => Promise<TransferResponse>): TransferTask {
  const controller = new AbortController();
  const { signal } = controller;
  return {
    async run() {
      try {
        const response = await transfer(signal);
        return signal.aborted ? undefined : response;
      } catch (error) {
        if (signal.aborted) return undefined;
        throw error;
      }
    },
    cancel: async () => controller.abort(),
  };
}

/** Only XMLHttpRequest reports what has been sent. It streams a file from the disk. */
export const createUpload = (
  url: string,
  openBody: () => Promise<Blob>,
  { method, headers }: UploadRequest,
  onProgress: OnBytesMoved,
) =>
  toTask(async (signal) => {
    const body = await openBody();
    signal.throwIfAborted();
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open(method, url);
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
      request.upload.onprogress = ({ loaded, total, lengthComputable }) => {
        if (lengthComputable) onProgress(loaded, total);
      };
      request.onload = () => resolve({ status: request.status });
      request.onerror = request.onabort = () => reject(networkFailure());
      signal.addEventListener('abort', () => request.abort());
      request.send(body);
    });
  });

const BufferBytes = 8 << 20;

/** One buffer is filled and written again and again: a large file leaves no garbage, and takes few writes. */
async function save(
  body: ReadableStream<Uint8Array>,
  file: FileSystemWritableFileStream,
  onReceived: (bytes: number) => void,
) {
  const reader = body.getReader({ mode: 'byob' });
  let buffer = new ArrayBuffer(BufferBytes);
  let filled = 0;
  let received = 0;
  for (;;) {
    const { value, done } = await reader.read(new Uint8Array(buffer, filled)).catch(throwNetworkFailure);
    if (!value) throw networkFailure();
    // A read takes the buffer away and hands it back as another object.
    buffer = value.buffer;
    filled += value.byteLength;
    onReceived((received += value.byteLength));
    if (!done && filled < BufferBytes) continue;
    await file.write(new Uint8Array(buffer, 0, filled));
    if (done) return;
    filled = 0;
  }
}

export const createDownload = (url: string, uri: string, onProgress: OnBytesMoved) =>
  toTask(async (signal) => {
    const { ok, status, headers, body } = await fetch(url, { signal, cache: 'no-store' }).catch(
      throwNetworkFailure,
    );
    const expected = Number(headers.get('Content-Length'));
    const file = await (await openFile(uri, { create: true })).createWritable();
    try {
      if (ok && body) await save(body, file, (written) => onProgress(written, expected));
      await file.close();
    } catch (error) {
      await Promise.allSettled([file.abort()]);
      throw error;
    }
    return { status, mimeType: headers.get('Content-Type')?.split(';')[0]?.trim() || undefined };
  });
