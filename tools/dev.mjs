/*
 * Prepares the project, then runs the watched service and Expo side by side until either ends.
 */
import { bin, run } from './lib/shell.mjs';
import { prepare } from './lib/steps.mjs';

await prepare();
const ended = await Promise.race([
  run('node', ['--watch', '--import', 'tsx', 'service/src/main.ts', '--no-app']),
  run(bin('expo'), ['start', ...process.argv.slice(2)]),
]);
process.exit(ended.ok ? 0 : 1);
