export { ClipGroup } from './ClipGroup';
export { useClipGroup } from './useClipGroup';
