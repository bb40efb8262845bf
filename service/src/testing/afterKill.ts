import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startService, type Service } from '../server';

/** A kill leaves the data folder as it is at that moment. This starts a service on a copy of it. */
export async function afterKill<Result>(
  { dataDir }: { dataDir: string },
  ask: (next: Service & { dataDir: string }) => Result,
) {
  const copy = mkdtempSync(join(tmpdir(), 'tavro-'));
  cpSync(dataDir, copy, { recursive: true, filter: (path) => !path.endsWith('.tmp') });
  const service = await startService({ dataDir: copy });
  try {
    return await ask({ ...service, dataDir: copy });
  } finally {
    await service.close();
    rmSync(copy, { recursive: true });
  }
}
