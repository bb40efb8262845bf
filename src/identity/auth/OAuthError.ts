export class OAuthError extends Error {
  constructor(
    readonly error: string,
    readonly errorDescription = '',
    options?: ErrorOptions,
  ) {
    super(`OAuth error: ${error} - ${errorDescription}`, options);
  }
}

const DefaultMessage = 'An error has occurred. Please try again.';

export const OAuthErrors = {
  default_error: DefaultMessage,
  authorization_pending: DefaultMessage,
  change_password_required: 'You must change your password in order to continue.',
  expired_token: 'Credentials have expired. Try again.',
  invalid_grant: 'The requested grant is invalid. Try again.',
  invalid_request: 'The request is invalid. Try again.',
  invalid_scope: 'The requested scope is invalid. Try again.',
  invalid_token: 'The requested scope is not supported. Try again.',
  server_error: DefaultMessage,
  two_factor_required: 'Two factor authentication is required. Try again.',
  unauthorized_client: 'Permissions were not granted. Try again.',
  unsupported_grant_type: 'The requested grant type is not supported. Try again.',
  unsupported_response_type: 'The requested response type is not supported. Try again.',
  invalid_client: 'Invalid client. Try again.',
  invalid_clock:
    'The clock on your computer is wrong.Check that your system clock is set to the current date and time before you try again',
  reconcile_error: 'An error occurred. Please try again.',
  code_and_state_validation_error: 'An error occurred while validating your request. Please try again.',
  email_already_used_error: 'This email address is already in use.',
  access_token_request_error: 'Your session has expired.',
  social_login_cancelled_manualy: 'The login was cancelled.',
} as const;

const isKnownCode = (code: string): code is keyof typeof OAuthErrors => Object.hasOwn(OAuthErrors, code);

/** What the user is told when signing in or out has failed. */
export function getAuthErrorMessage(error: unknown) {
  if (error instanceof OAuthError)
    return isKnownCode(error.error) ? OAuthErrors[error.error] : DefaultMessage;
  return `${DefaultMessage}\n(${error instanceof Error ? error.message : String(error)})`;
}
