import { existsSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { setImmediate as nextTick } from 'node:timers/promises';
import { StartError } from './startError';

type Data = Record<string, unknown>;

function parse(text: string) {
  try {
    const data: unknown = JSON.parse(text);
    return data && typeof data === 'object' && !Array.isArray(data) ? (data as Data) : undefined;
  } catch {
    return undefined;
  }
}

function load(path: string): Data {
  if (!existsSync(path)) return {};
  const data = parse(readFileSync(path, 'utf8'));
  if (data) return data;
  const aside = `${path}.damaged-${Date.now()}`;
  renameSync(path, aside);
  throw new StartError(
    `The data file is damaged and was kept as ${aside}; start again to begin with new data.`,
  );
}

/** A save replaces the file in one step, so a crash leaves the old state or the new one, never half of one. */
export class JsonFile {
  readonly data: Data;
  private written: string | undefined;
  private lastWrite = Promise.resolve();
  private nextWrite: Promise<void> | undefined;

  constructor(private readonly path: string) {
    this.data = load(path);
  }

  /** Resolves when the data as they are at the end of this tick are on disk. Changes made meanwhile share the next write. */
  save() {
    this.nextWrite ??= this.lastWrite = this.writeAfter(this.lastWrite);
    return this.nextWrite;
  }

  /** Resolves when every save that was asked for so far is on disk. Asks for none itself, which is what costs. */
  settled() {
    return this.lastWrite;
  }

  private async writeAfter(earlier: Promise<void>) {
    await earlier.catch(() => {});
    await nextTick();
    this.nextWrite = undefined;
    const text = JSON.stringify(this.data);
    try {
      if (text !== this.written) await this.replace(text);
      this.written = text;
    } catch (error) {
      // A failure concerns those who waited for this save, not whoever asks something later.
      if (!this.nextWrite) this.lastWrite = Promise.resolve();
      throw error;
    }
  }

  private async replace(text: string) {
    const file = await open(`${this.path}.tmp`, 'w', 0o600);
    try {
      await file.writeFile(text);
      await file.sync();
    } finally {
      await file.close();
    }
    await rename(`${this.path}.tmp`, this.path);
  }
}
