/*
 * Keeps the query with its variables, so that callers using both share one Apollo cache entry.
 */
import { RecommendationsQuery } from './recommendations.generated';

export const RecommendationLimit = 4;

export const recommendationsQuery = {
  query: RecommendationsQuery,
  variables: { first: RecommendationLimit },
};
