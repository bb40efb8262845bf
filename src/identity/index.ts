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
export { isNetworkFailure } from './graphql/errors/isNetworkFailure';
export { logErrorOrWarnIfNetworkIssue } from './graphql/errors/logErrorOrWarnIfNetworkIssue';
export * from './graphql/errors/problemDetails';
export * from './graphql/errors/problemTypes';
export * from './graphql/mocks';
export { runMutation, useIsMutationRunning } from './graphql/runMutation';
export { usePrevious } from './usePrevious';
