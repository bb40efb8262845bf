import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { hardwareBack } from '#/platform/hardwareBack';

/** The hardware back button does nothing while the caller is mounted, unless another screen lies over its own. */
export function useBlockBackHandler() {
  const navigation = use(NavigationContext);
  useEffect(() => hardwareBack.subscribe(() => navigation?.isFocused() ?? true), [navigation]);
}
