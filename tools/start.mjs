import { buildWeb, prepare } from './lib/steps.mjs';

await prepare();
await buildWeb();

// The service runs in this very process, so that whatever stops the command stops the service.
const { register } = await import('tsx/esm/api');
register();
await import('../service/src/main.ts');
