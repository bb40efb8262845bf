import type { Feature } from '../../kit/feature';
import { oauthRoutes } from './oauth';
import { issueTokens } from './tokens';

export const identity = {
  routes: oauthRoutes,
  controls: {
    issueTokens: (world, { userId }: { userId: string }) => issueTokens(world, userId),
  },
} satisfies Feature;
