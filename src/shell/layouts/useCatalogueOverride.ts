import { Config } from '#/foundation/config';
import { DevScreenName, useRouteOutsideOfTheRouteProvider } from '#/foundation/navigation';

/** The catalogue mounts the sheets that it shows by itself; a second one under the same key would fight it. */
export function useCatalogueOverride() {
  const { route } = useRouteOutsideOfTheRouteProvider();
  return { shouldOverrideProdBehaviour: Config.isDevBuild && route.current === DevScreenName.CatalogueStack };
}
