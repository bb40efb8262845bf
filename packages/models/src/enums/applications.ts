/**
 * Names the applications, web modules, pages, events, flags and languages that the rest of the
 * program refers to. The enums are independent of one another, and a name such as Account or
 * Samples can occur in several with a different text. At run time only the text on the right
 * counts, so code that stores or compares these values depends on it, and renaming a member is
 * harmless only while its text stays the same.
 */
export enum ApplicationEnum {
  Web = 'Web',
  Desktop = 'Desktop',
  Mobile = 'Mobile',
  SignIn = 'SignIn',
  Account = 'Account',
  Checkout = 'Checkout',
  Website = 'Website',
  Blog = 'Blog',
  Marketplace = 'Marketplace',
  Network = 'Network',
  Samples = 'Samples',
  Sessions = 'Sessions',
  Studio = 'Studio',
  Courses = 'Courses',
  ArtistPages = 'ArtistPages',
  Promolinks = 'Promolinks',
  SharedPlayer = 'SharedPlayer',
  HelpCenter = 'HelpCenter',
  Admin = 'Admin',
  Partners = 'Partners',
  MasteringPlugin = 'MasteringPlugin',
  SamplesPlugin = 'SamplesPlugin',
  SessionsPlugin = 'SessionsPlugin',
  StemsPlugin = 'StemsPlugin',
  SynthPlugin = 'SynthPlugin',
  EffectsPlugin = 'EffectsPlugin',
  PluginManager = 'PluginManager',
}

/** The separately deployed modules of the web application. */
export enum MfeApplicationEnum {
  /**
   * The text is not the member name, so ApplicationEnum.Account ('Account') does not equal this
   * 'account-mfe'.
   */
  Account = 'account-mfe',
  Billing = 'billing-mfe',
  Dashboard = 'dashboard-mfe',
  Distribution = 'distribution-mfe',
  Learn = 'learn-mfe',
  Library = 'library-mfe',
  Mastering = 'mastering-mfe',
  Messages = 'messages-mfe',
  Network = 'network-mfe',
  Projects = 'projects-mfe',
  Samples = 'samples-mfe',
  Sessions = 'sessions-mfe',
}

/** The page that opens each area of the web application. */
export enum AppHomePageEnum {
  Dashboard = 'dashboard',
  /**
   * The page is not always named after its area: Distribution opens 'releases', and Mastering
   * opens 'library'.
   */
  Distribution = 'releases',
  Mastering = 'library',
  Sessions = 'sessions',
}

/**
 * Sender and receiver must use the same text, which is hyphenated, unlike the member names.
 */
export enum DesktopAppEvents {
  SignOut = 'sign-out',
  ToggleNotifications = 'toggle-desktop-notifications',
}

/**
 * The text has a letter prefix that the member name lacks: epicWaveforms stands for
 * 'M_EpicWaveforms'. Looking a flag up by its member name would therefore miss it.
 */
export enum FeatureFlagEnum {
  referenceMastering = 'M_ReferenceMastering',
  distributionBeatportApproved = 'D_BeatportApproved',
  epicWaveforms = 'M_EpicWaveforms',
  libraryBrevelle = 'L_Brevelle',
}

/**
 * Names and texts are identical here, so a member name can also be used as the flag's text.
 */
export enum SessionFlagsEnum {
  isEmailConfirmed = 'isEmailConfirmed',
  hasMastered = 'hasMastered',
  hasApprovedReleases = 'hasApprovedReleases',
  hasPromoted = 'hasPromoted',
  hasShared = 'hasShared',
  isReferred = 'isReferred',
  hasAlbums = 'hasAlbums',
  hasReferences = 'hasReferences',
}

/**
 * Tells which part of the interface an action was started from.
 */
export enum UserInteractionSourceEnum {
  TableButton = 'TableButton',
  RowButton = 'RowButton',
  RightClick = 'RightClick',
  ItemMenu = 'ItemMenu',
  SidebarButton = 'SidebarButton',
  BannerButton = 'BannerButton',
  Widget = 'Widget',
  EmptyStateButton = 'EmptyStateButton',
  Notification = 'Notification',
  RowCover = 'RowCover',
  RowTitle = 'RowTitle',
}

export enum Locales {
  /**
   * The one locale with a region: its text is 'en-us', not 'en', so the member name cannot replace
   * the value, and it differs from Languages.English.
   */
  en = 'en-us',
  fr = 'fr',
  es = 'es',
  ja = 'ja',
  it = 'it',
  pt = 'pt',
}
