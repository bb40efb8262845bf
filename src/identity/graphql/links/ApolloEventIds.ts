export enum ApolloEventIds {
  ApolloTraceLogs = 37000,
  ApolloAuthenticationsError = 37001,
  ApolloUnauthorizedError = 37002,
  ApolloInternalServerError = 37003,
  HandledApolloError = 37004,
  UnhandledApolloError = 37005,
  ApolloError = 37006,
  ApolloNetworkError = 37007,
}
