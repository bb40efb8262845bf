/** Kept across sign-outs. */
export const AppStorageKeyNames = {
  LastAdIdAttributed: 'Last_AdId_Attributed',
  ShouldSkipOnBoarding: 'Should_Skip_OnBoarding',
  HasUserPromptedForPushNotification: 'Has_User_Prompted_User_For_Push_Notification',
  LastAppOpenedDate: 'Last_App_Opened_Date',
  AppReviewCountTimesAppOpened: 'AppReview_CountTimesAppOpened',
  AppReviewHasDoneMajorAction: 'AppReview_HasDoneMajorAction',
  AppReviewHasDisplayedRatingModal: 'AppReview_HasDisplayedRatingModal',
  AppUpdaterShouldSkipLogo: 'AppUpdater_ShouldSkipLogo',
  OneSignalInAppMessageCountTimesAppOpened: 'OneSignalInAppMessage_CountTimesAppOpened',
  OneSignalInAppMessageHasDoneMajorAction: 'OneSignalInAppMessage_HasDoneMajorAction',
  OneSignalInAppMessageHasDisplayedVersion: 'OneSignalInAppMessage_HasDisplayed',
  AssetManagerCacheDump: 'AssetManager_CacheDump',
  ReconcileLibraryItemId: 'ReconcileLibraryItemId',
  UsersSingUpData: 'UsersSingUpData',
} as const;

/** Removed when the user signs out from the settings. */
export const UserStorageKeyNames = {
  LastOpenHomeTab: 'Last_Open_Screen',
  FeatureFlags: 'FeatureFlags',
} as const;

/** Its store resets it when the user signs out from the settings. */
export const LibrarySortAndFiltersKey = 'useLibrarySortAndFiltersStore';

/** Settings of development builds. `Environment` lives in the secure storage. */
export const DevModeStorageKeyNames = {
  DevOptionShowCatalogue: 'DevOptionShowCatalogue',
  OverriddenFeatureFlags: 'OverriddenFeatureFlags',
  Environment: 'Environment',
  TestAssetManagerCacheDump: 'TestAssetManager_CacheDump',
} as const;
