/*
 * Renders the environment switch in dev builds alone, loading its module on first render and
 * showing nothing meanwhile.
 */
import { Suspense, lazy } from 'react';
import { Config } from '#/foundation/config';

const EnvironmentSwitch = lazy(() =>
  import('./EnvironmentSwitch').then((module) => ({ default: module.EnvironmentSwitch })),
);

export const DEV_SwitchEnvFloatingButton = () =>
  Config.isDevBuild && (
    <Suspense>
      <EnvironmentSwitch />
    </Suspense>
  );
