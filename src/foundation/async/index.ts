export { delayPromise } from './delayPromise';
export { waitForPromises } from './waitForPromises';
export { withinTime } from './withinTime';
