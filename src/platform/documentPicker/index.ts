export { openPicker as pickDocument } from './openPicker';
