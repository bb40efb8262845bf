export { delayPromise } from './delayPromise';
export { waitForPromises } from './waitForPromises';
