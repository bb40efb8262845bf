// The quick build, for running single journeys. It is larger than the one that `npm start` and `npm test` make.
import { buildWeb, prepare } from './lib/steps.mjs';

await prepare();
await buildWeb({ isQuick: true });
