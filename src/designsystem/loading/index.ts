export { InfiniteProgressBar } from './InfiniteProgressBar';
export { Loading } from './Loading';
export { LoadingIndicator } from './LoadingIndicator';
export { ProgressBar } from './ProgressBar';
export { ProgressSpinner } from './ProgressSpinner';
export { progressStyles } from './progressStyles';
export { toFraction } from './toFraction';
