export { Alert } from './Alert';
export { OrderedList } from './OrderedList';
