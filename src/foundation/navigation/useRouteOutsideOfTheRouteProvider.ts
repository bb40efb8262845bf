import { useEffect, useState } from 'react';
import { navigationRef } from './navigationRef';

const topScreenName = () =>
  (navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)?.name) || '';

/** The screen on top of the root stack and the one before it, for code that lies above the screens. */
export function useRouteOutsideOfTheRouteProvider() {
  const [route, setRoute] = useState(() => ({ current: topScreenName(), previous: '' }));
  useEffect(() => {
    function follow() {
      const current = topScreenName();
      setRoute((known) =>
        !current || current === known.current ? known : { current, previous: known.current },
      );
    }
    follow();
    const stops = [navigationRef.addListener('ready', follow), navigationRef.addListener('state', follow)];
    return () => stops.forEach((stop) => stop());
  }, []);
  return { route };
}
