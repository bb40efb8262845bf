export { StudioAppStackContainedModalScreens } from './routes';
