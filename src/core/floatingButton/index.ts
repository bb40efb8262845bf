export { AnimatedFloatingButton, type AnimatedFloatingButtonProps } from './AnimatedFloatingButton';
export { useScrollHandlerFloatingButton } from './useScrollHandlerFloatingButton';
