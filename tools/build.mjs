import { buildWeb, prepare } from './lib/steps.mjs';

await prepare();
await buildWeb();
