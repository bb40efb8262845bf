import { splashScreen } from '#/platform/splashScreen';

/** Runs once, before the first frame. The order matters: each step may use the ones before it. */
export function startUp() {
  splashScreen.hold();
}
