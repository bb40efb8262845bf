// The quick build, for running single journeys. It is larger than the one that `npm start` and `npm test` make.
// With `--android`, the bundle that `npx playwright test --project=phone` runs.
import { bundleAndroid } from './lib/android.mjs';
import { fail } from './lib/shell.mjs';
import { buildWeb, prepare } from './lib/steps.mjs';

await prepare();
if (process.argv.includes('--android')) {
  const { ok, output } = await bundleAndroid();
  if (!ok) fail(output);
} else await buildWeb({ isQuick: true });
