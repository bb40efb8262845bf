export type {
  ReleasesAppStackCarouselParamList,
  ReleasesAppStackContainedModalParamList,
  ReleasesAppStackParamList,
  ReleasesHomeTabsParamList,
} from './params';
export {
  ReleasesAppStackCardScreens,
  ReleasesAppStackContainedModalScreens,
  ReleasesAppStackScreens,
  ReleasesHomeTabsScreen,
  ReleasesSheets,
} from './routes';
