import { useEffect } from 'react';
import { hardwareBack } from '#/platform/hardwareBack';

/** For a layer that covers the window: back must not take away the screen beneath it. */
export function useSwallowBack() {
  useEffect(() => hardwareBack.subscribe(() => true), []);
}
