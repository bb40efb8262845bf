export { palette } from './tokens/palette';
