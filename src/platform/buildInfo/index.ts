export { manifestValues as buildInfo } from './manifest';
