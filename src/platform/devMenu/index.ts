import { requireNativeModule, requireOptionalNativeModule } from 'expo';
import type { DevMenu } from './types';

export const devMenu: DevMenu = {
  hide: () => void requireOptionalNativeModule<{ hideMenu(): unknown }>('ExpoDevMenu')?.hideMenu(),
  makeItCrash: () => requireNativeModule<Pick<DevMenu, 'makeItCrash'>>('TavroBugsnagDevMenu').makeItCrash(),
};
