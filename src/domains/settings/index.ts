export { registerDeveloperScreens } from './developerScreens';
export type { SettingsAppStackContainedModalParamList } from './params';
export { SettingsAppStackContainedModalScreens } from './routes';
