/*
 * Starts loading the account information, validates push notifications once per mount, and passes
 * its children through unchanged.
 */
import { useEffect, type PropsWithChildren } from 'react';
import { validatePushNotification } from '#/foundation/push';
import { useLoadAccountInformation } from '#/identity';

export function AccountInformationProvider({ children }: PropsWithChildren) {
  useLoadAccountInformation();
  useEffect(() => void validatePushNotification(), []);
  return children;
}
