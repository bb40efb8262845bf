export { createGrowingWait } from './createGrowingWait';
export { createQueue } from './createQueue';
export { delayPromise } from './delayPromise';
export { runEach } from './runEach';
export { settled } from './settled';
export { unlessAborted } from './unlessAborted';
export { waitForPromises } from './waitForPromises';
export { withinTime } from './withinTime';
