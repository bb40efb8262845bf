import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startService } from './server';

test('started from another folder, the service finds its demonstration, and killed, it locks nobody out', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'tavro-'));
  const service = spawn(process.execPath, ['--import', 'tsx', 'src/main.ts', '--no-app'], {
    cwd: 'service',
    env: { ...process.env, PORT: '0', DATA_DIR: dataDir },
  });
  const ended = once(service, 'exit');
  try {
    const [line] = await Promise.race([once(service.stdout, 'data'), ended]);
    const url = /http\S+/.exec(String(line))?.[0];
    const answer = await fetch(`${url}/control/chatMessages`, {
      method: 'POST',
      body: JSON.stringify({ channelId: 'demo-band' }),
    });
    expect(await answer.text()).toContain('Cover draft.jpg');

    service.kill('SIGKILL');
    await ended;
    const starts = await Promise.allSettled([startService({ dataDir }), startService({ dataDir })]);
    const started = starts.flatMap((start) => (start.status === 'fulfilled' ? start.value : []));
    await Promise.all(started.map((next) => next.close()));
    // Two at once would write over each other's data.
    expect(started).toHaveLength(1);
  } finally {
    service.kill();
    await ended;
    rmSync(dataDir, { recursive: true });
  }
}, 60_000);
