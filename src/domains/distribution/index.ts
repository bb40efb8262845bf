export {
  ReleasesAppStackContainedModalScreens,
  ReleasesAppStackScreens,
  ReleasesHomeTabsScreen,
} from './routes';
