import type { NavigatorScreenParams } from '@react-navigation/native';

type SettingsParamList = {
  /** `token` comes with the e-mailed link that deletes the account. */
  Settings: { token?: string } | undefined;
  SettingsSubscriptions: undefined;
  SettingsHelp: undefined;
};

export type SettingsAppStackContainedModalParamList = {
  SettingsStack: NavigatorScreenParams<SettingsParamList> | undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SettingsParamList, SettingsAppStackContainedModalParamList {}
  }
}
