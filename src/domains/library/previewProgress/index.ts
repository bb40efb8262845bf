export { usePreviewProgressText } from './usePreviewProgressText';
