export { InternalError, InternalErrorEnum } from './InternalError';
export { ModelStateError, ResponseError } from './ResponseError';
