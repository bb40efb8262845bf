const PullDistance = 120;
/** Wheel events further apart than this belong to different gestures. */
const WheelPause = 200;

/** Reports a pull by wheel, mouse or finger that begins with the scroll view at its top. */
export function watchPull(frame: HTMLElement, onPull: () => void) {
  const subscription = new AbortController();
  const options = { passive: true, capture: true, signal: subscription.signal };
  const isAtTop = () => (frame.firstElementChild?.scrollTop ?? 0) <= 0;

  let lastWheelAt = -Infinity;
  let wheeled: number | undefined;
  function turnWheel({ timeStamp, deltaY }: WheelEvent) {
    if (timeStamp - lastWheelAt > WheelPause) wheeled = isAtTop() ? 0 : undefined;
    lastWheelAt = timeStamp;
    wheeled = wheeled === undefined || deltaY > 0 ? undefined : wheeled - deltaY;
    if (wheeled === undefined || wheeled < PullDistance) return;
    wheeled = undefined;
    onPull();
  }

  let startY: number | undefined;
  function press(y: number | undefined) {
    startY = isAtTop() ? y : undefined;
  }
  function release(y = 0) {
    if (startY !== undefined && isAtTop() && y - startY >= PullDistance) onPull();
    startY = undefined;
  }

  frame.addEventListener('wheel', turnWheel, options);
  frame.addEventListener('mousedown', (event) => press(event.clientY), options);
  window.addEventListener('mouseup', (event) => release(event.clientY), options);
  frame.addEventListener('touchstart', (event) => press(event.touches[0]?.clientY), options);
  frame.addEventListener('touchend', (event) => release(event.changedTouches[0]?.clientY), options);
  return () => subscription.abort();
}
