export { ListLoadingState } from './ListLoadingState';
export { ListSearchInput } from './ListSearchInput';
export { ListSearchWrapper } from './ListSearchWrapper';
export { NoResultsView } from './NoResultsView';
export { OsKeyboardAvoidingView } from './OsKeyboardAvoidingView';
export { useFixMaxHeightOnMount } from './useFixMaxHeightOnMount';
export { SearchInputContainer, type SearchState } from './SearchInputContainer';
