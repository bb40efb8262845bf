export * from './supportLink';
export { isDesktopApp } from './isDesktopApp';
