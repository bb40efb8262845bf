export * from './acceptedFormats';
export {
  CurrentSubscriptionFragmentDefinition,
  GetAccountInformationQuery as GetAccountInformationDefinition,
  MyCreditsBalanceFragmentDefinition as MyCreditsBalanceDefinition,
  SubscriptionFragmentDefinition,
  type SubscriptionFragment,
} from './account/account.generated';
export { accountInformationQueryMapper } from './account/accountInformationQueryMapper';
export * from './account/accountInformationStore';
export * from './account/useLoadAccountInformation';
export { EmailRegExp } from './emailRegExp';
export { apolloCacheConfig } from './graphql/cache/apolloCacheConfig';
export * from './graphql/cache/cursorPagination';
export * from './graphql/cache/offsetPagination';
export { logErrorOrWarnIfNetworkIssue } from './graphql/errors/logErrorOrWarnIfNetworkIssue';
export * from './graphql/errors/problemDetails';
export * from './graphql/errors/problemTypes';
export { runMutation, useIsMutationRunning } from './graphql/runMutation';
export { usePrevious } from './usePrevious';
export { AuthContext, useAuth, type Auth } from './auth/AuthContext';
export { AuthProvider } from './auth/AuthProvider';
export { initAuthService } from './auth/service/initAuthService';
export { sessionEndStore } from './auth/session/sessionEndStore';
export type { UserProfile } from './auth/session/sessionReducer';
export type { LoginOptions } from './auth/types';
export * from './featureFlags/FeatureFlagsContext';
export { FeatureFlagsProvider } from './featureFlags/FeatureFlagsProvider';
export { FeatureFlagNames, type FeatureFlag, type FeatureFlagName } from './featureFlags/flags';
export { ApolloErrors } from './graphql/errors/ApolloErrors';
export { getErrorHandler, getLoggerLink } from './graphql/links/logging';
export { onSocketReconnected } from './graphql/links/socket';
export { useUserApolloClient } from './graphql/useUserApolloClient';
