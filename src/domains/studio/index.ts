export type { StudioStackParamList } from './params';
export { StudioAppStackContainedModalScreens } from './routes';
