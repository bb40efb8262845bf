import { spawnSync } from 'node:child_process';
import { join, resolve } from 'node:path';
import { DefaultPorts } from './deployment';
import { StartError } from './kit/startError';
import { startService } from './server';

const hasFlag = (flag: string) => process.argv.includes(flag);
const dataDir = process.env.DATA_DIR ? resolve(process.env.DATA_DIR) : '.data';
const port = Number(process.env.PORT ?? DefaultPorts.service);

// The build, the data and the demonstration's files are all named from the repository's root.
process.chdir(join(import.meta.dirname, '../..'));

// For the version in the settings. A copy without git has none.
const buildCommitHash = spawnSync('git', ['rev-parse', 'HEAD'], { encoding: 'utf8' }).stdout?.trim();

try {
  const service = await startService({
    dataDir,
    reset: hasFlag('--reset'),
    port,
    webappPort: port === DefaultPorts.service ? DefaultPorts.webapp : 0,
    webDir: hasFlag('--no-app') ? undefined : 'dist',
  });
  service.control.configure({
    build: { buildCommitHash, ...(hasFlag('--dev-build') && { isDevBuild: true, isLocalBuild: true }) },
  });
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.once(signal, () => void service.close().then(() => process.exit()));
  console.log(`${hasFlag('--no-app') ? 'The local service' : 'TAVRO'} is running at ${service.url}`);
} catch (error) {
  if (!(error instanceof StartError)) throw error;
  console.error(error.message);
  process.exit(1);
}
