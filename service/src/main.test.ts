import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

test('started from another folder, the service still finds the files of its demonstration', async () => {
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
  } finally {
    service.kill();
    await ended;
    rmSync(dataDir, { recursive: true });
  }
}, 60_000);
