import { openFile } from './privateStorage.web';
import type { OnBytesMoved, TransferResponse, TransferTask, UploadRequest } from './types';

// The phone's words for a broken connection, which the logs know to be no fault of ours.
const networkFailure = (cause?: unknown) => new TypeError('Network request failed', { cause });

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

const ChunkBytes = 1 << 20;

/** Reads into one buffer again and again, so that a large file leaves no heap of chunks to collect. */
async function save(
  body: ReadableStream<Uint8Array>,
  file: FileSystemWritableFileStream,
  onWritten: (bytes: number) => void,
) {
  const reader = body.getReader({ mode: 'byob' });
  let buffer = new ArrayBuffer(ChunkBytes);
  let written = 0;
  for (;;) {
    const { value, done } = await reader.read(new Uint8Array(buffer)).catch((cause: unknown) => {
      throw networkFailure(cause);
    });
    if (done) return;
    await file.write(value);
    written += value.byteLength;
    onWritten(written);
    buffer = value.buffer;
  }
}

export const createDownload = (url: string, uri: string, onProgress: OnBytesMoved) =>
  toTask(async (signal) => {
    const { ok, status, headers, body } = await fetch(url, { signal, cache: 'no-store' }).catch(
      (cause: unknown) => {
        throw networkFailure(cause);
      },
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
