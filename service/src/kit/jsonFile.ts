import { existsSync, readFileSync, renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { setTimeout as sleep } from 'node:timers/promises';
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
  private writing: Promise<void> | undefined;
  private isDirty = false;

  constructor(private readonly path: string) {
    this.data = load(path);
  }

  /** Changes that come close together share one write. Resolves when this one is on disk. */
  save() {
    this.isDirty = true;
    return (this.writing ??= this.write());
  }

  private async write() {
    try {
      while (this.isDirty) {
        await sleep(20);
        this.isDirty = false;
        await this.replace(JSON.stringify(this.data));
      }
    } finally {
      this.writing = undefined;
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
