export { SettingsAppStackContainedModalScreens } from './routes';
