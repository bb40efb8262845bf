import { Config } from '#/foundation/config';
import { devMenu } from '#/platform/devMenu';
import { useAsyncStorageDevTools } from './inspectors';

function entriesOf(this: Map<unknown, unknown>) {
  return Array.from(this);
}

function useDevelopmentConveniences() {
  useAsyncStorageDevTools();
  // Otherwise every map in a log or a state inspector reads as `{}`.
  Reflect.defineProperty(Map.prototype, 'toJSON', { value: entriesOf, configurable: true, writable: true });
  devMenu.hide();
}

export const useInstallDevTools = Config.isDevBuild ? useDevelopmentConveniences : () => {};
