/** What the backend puts in an error's `extensions.code`. */
export const ApolloErrors = {
  Unauthenticated: 'UNAUTHENTICATED',
  Unauthorized: 'UNAUTHORIZED',
  InternalServerError: 'INTERNAL_SERVER_ERROR',
  ApiError: 'API_ERROR',
  HandledApiError: 'HANDLED_API_ERROR',
  HandledError: 'HANDLED_ERROR',
  UnhandledError: 'UNHANDLED_ERROR',
} as const;
