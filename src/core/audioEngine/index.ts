export type { ClipGroup } from './ClipGroup';
export { useClipGroup } from './useClipGroup';
