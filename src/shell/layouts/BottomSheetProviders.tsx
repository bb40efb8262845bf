import type { PropsWithChildren } from 'react';

/** Each application-wide sheet is mounted here, once, and opens when a feature changes its store. */
export function BottomSheetProviders({ children }: PropsWithChildren) {
  return <>{children}</>;
}
