/*
 * Turns identity claims into the properties of the sign-up and log-in events. Each exported
 * function looks for its mark in the claims and returns undefined without it, which tells the
 * caller to send nothing. Otherwise `readClaims` renames the claims through a table.
 */
import type { Properties } from '#/platform/analytics/types';
import { AnalyticsApplication } from './vocabulary';

/** Stands before every key of the identity claims. A name, not a place: it is never fetched. */
export const ClaimsNamespace = 'https://api.tavro.example/';

export type Claims = Properties | null | undefined;

/**
 * For `login`, the entry `utm_term` points to the claim `login_utm_term`.
 */
const utmClaims = (kind: string) =>
  Object.fromEntries(
    ['term', 'source', 'medium', 'content', 'campaign'].map((part) => [`utm_${part}`, `${kind}_utm_${part}`]),
  );

// Event property to the claim that it comes from.
const SignUpClaims = {
  signup_referrer_application: 'signup_referrer_application',
  signup_method: 'signup_method',
  tavro_email: 'signup_tavro_email',
  first_name: 'signup_first_name',
  last_name: 'signup_last_name',
  signup_referrer: 'signup_referrer',
  ...utmClaims('signup'),
};
const LogInClaims = {
  login_method: 'login_login_method',
  is_impersonate: 'login_is_impersonate',
  ...utmClaims('login'),
};

function readClaims(claims: Properties, prefix: string, table: Record<string, string>): Properties {
  const entries = Object.entries(table).map(
    ([property, claim]) => [property, claims[prefix + claim]] as const,
  );
  // Only undefined is dropped: a claim that is false or null is still sent.
  return {
    application_name: AnalyticsApplication.Account,
    ...Object.fromEntries(entries.filter(([, value]) => value !== undefined)),
  };
}

export function signedUpProperties(claims: Claims) {
  // The presence of a bare `is_signup`, even a false one, decides the prefix for every claim read
  // here.
  const prefix = claims && 'is_signup' in claims ? '' : ClaimsNamespace;
  return claims?.[`${prefix}is_signup`] ? readClaims(claims, prefix, SignUpClaims) : undefined;
}

export const loggedInProperties = (claims: Claims) =>
  claims?.[`${ClaimsNamespace}is_login`] ? readClaims(claims, ClaimsNamespace, LogInClaims) : undefined;
