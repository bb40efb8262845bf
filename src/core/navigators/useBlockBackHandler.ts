import { useEffect } from 'react';
import { hardwareBack } from '#/platform/hardwareBack';

/** While the calling screen is mounted, the hardware back button does nothing. */
export function useBlockBackHandler() {
  useEffect(() => hardwareBack.subscribe(() => true), []);
}
