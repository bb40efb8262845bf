import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startService } from './server';

/** A service with data of its own, which goes when it closes. */
export async function startTestService(webDir?: string) {
  const dataDir = mkdtempSync(join(tmpdir(), 'tavro-'));
  const service = await startService({ dataDir, webDir });
  return {
    ...service,
    dataDir,
    async close() {
      await service.close();
      rmSync(dataDir, { recursive: true, maxRetries: 3 });
    },
  };
}

export type TestService = Awaited<ReturnType<typeof startTestService>>;
