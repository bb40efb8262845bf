import { findChromium } from './lib/chromium.mjs';
import { bin, run } from './lib/shell.mjs';
import { buildWeb, prepare } from './lib/steps.mjs';

await prepare();
await buildWeb();
const env = { CHROMIUM_PATH: await findChromium() };
// One at a time: a figure measured beside other work says nothing.
const { ok } = await run(
  bin('playwright'),
  ['test', '--project=bench', '--workers=1', ...process.argv.slice(2)],
  { env },
);
process.exit(ok ? 0 : 1);
