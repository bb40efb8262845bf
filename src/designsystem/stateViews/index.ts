export { FlashListMaxHeightWrapper } from './FlashListMaxHeightWrapper';
export { GenericErrorView, NoConnectionErrorView } from './GenericErrorView';
export { GenericStateView, type GenericStateAction } from './GenericStateView';
export * from './containers';
export * from './pieces';
