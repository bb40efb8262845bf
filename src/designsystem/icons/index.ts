export * from './actions';
export { dot, filled, outlined } from './drawing';
export * from './editing';
export * from './illustrations';
export * from './media';
export * from './people';
export * from './status';
export { withIcon, type IconComponent, type SvgIconProps } from './withIcon';
export * from './badges';
