import type { HardwareBack } from './types';

const handlers = new Set<() => boolean>();
const historyListeners = new Set<() => void>();
let fallback: (() => void) | undefined;

function pressBack(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
  const isConsumed = [...handlers].reverse().some((handler) => handler());
  if (!isConsumed) fallback?.();
}

// In the capture phase, because text fields keep their key presses to themselves.
window.addEventListener('keydown', pressBack, true);
// Added as the page loads, so it runs before the listener of the navigation.
window.addEventListener('popstate', () => historyListeners.forEach((listener) => listener()));

export const hardwareBack: HardwareBack = {
  subscribe(handler) {
    // Wrapped, or two subscribers with the same function would count as one.
    const subscription = () => handler();
    handlers.add(subscription);
    return () => void handlers.delete(subscription);
  },
  setFallback(goBack) {
    fallback = goBack;
  },
  onHistoryStep(listener) {
    historyListeners.add(listener);
    return () => void historyListeners.delete(listener);
  },
};
