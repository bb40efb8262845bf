/*
 * Builds checks that tell two account deletion problems apart from other errors.
 */
import { ApolloErrorsHelper, problemType } from '#/identity';
import type { ErrorType } from '#/identity/schema.generated';

/**
 * Typing the name as ErrorType makes the compiler refuse a misspelt problem.
 */
const isProblem = (name: ErrorType) => (error: unknown) =>
  ApolloErrorsHelper.isProblemDetailsError(error, problemType(name));

export const Errors = {
  isUserNotEligibleForDeletion: isProblem('NotEligibleForDeletion'),
  isDeletionInvalidRequestToken: isProblem('DeletionInvalidRequestToken'),
};
