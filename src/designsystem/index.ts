export { palette } from './tokens/palette';
export * from './keyboard';
export * from './sheets';
export * from './toasts';
