export { FlashListMaxHeightWrapper } from './FlashListMaxHeightWrapper';
export { GenericErrorView } from './GenericErrorView';
export { GenericStateView, type GenericStateAction, type GenericStateViewProps } from './GenericStateView';
export { NoConnectionErrorView } from './NoConnectionErrorView';
export * from './containers';
export * from './pieces';
