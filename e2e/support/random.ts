import { createRequire } from 'node:module';
import type * as Random from '../../src/testing/random';

// The application's files count as CommonJS here, and their names cannot be imported.
export const { seededRandom } = createRequire(import.meta.url)(
  '../../src/testing/random.ts',
) as typeof Random;
