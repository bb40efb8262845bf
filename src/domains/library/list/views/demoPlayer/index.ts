export { EmptyStateV2ABPlayer, type EmptyStateV2ABPlayerProps } from './EmptyStateV2ABPlayer';
