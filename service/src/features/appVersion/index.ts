import type { Feature } from '../../kit/feature';
import { defineMemory } from '../../kit/world';

const supported = defineMemory(() => ({ oldestVersion: '0' }));

export const appVersion = {
  resolvers: {
    Query: {
      isAppOutdated: (_, { version }, { world }) =>
        version.localeCompare(supported(world).oldestVersion, 'en', { numeric: true }) < 0,
    },
  },
  controls: {
    requireVersion: (world, { version }: { version: string }) =>
      void (supported(world).oldestVersion = version),
  },
} satisfies Feature;
