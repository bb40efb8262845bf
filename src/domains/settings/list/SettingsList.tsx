import { StyleSheet } from 'react-native';
import {
  BellOutlined,
  CaretRightOutlined,
  Files,
  Lifebuoy,
  LogOut,
  Settings,
  Shield,
  Text,
  Trash,
  spacing,
} from '#/designsystem';
import type { UserProfile } from '#/identity';
import { SettingsItem } from '../components/SettingsItem';
import { SettingsPage } from '../components/SettingsPage';
import { DevSettingsItems } from './DevSettingsItems';
import { SettingsAvatar } from './SettingsAvatar';
import { SettingsSubscriptions } from './SettingsSubscriptions';
import type { SettingsHandlers } from './useSettingsHandlers';

type Props = {
  userProfile: UserProfile;
  handlers: SettingsHandlers;
  appVersion: string;
  isDevBuild: boolean;
};

export const SettingsList = ({ userProfile, handlers, appVersion, isDevBuild }: Props) => (
  <SettingsPage>
    <SettingsAvatar userProfile={userProfile} />
    <SettingsSubscriptions />
    <SettingsItem
      title="Account settings"
      Icon={Settings}
      position="first"
      onPress={handlers.handleAccountSettings}
    />
    <SettingsItem
      title="Notifications"
      Icon={BellOutlined}
      position="last"
      onPress={handlers.handleRedirectToSettings}
    />
    <SettingsItem
      title="Help"
      Icon={Lifebuoy}
      AddonRight={CaretRightOutlined}
      position="first"
      onPress={handlers.handleHelp}
    />
    <SettingsItem
      title="Terms of service"
      Icon={Files}
      position="middle"
      onPress={handlers.handleTermsOfService}
    />
    <SettingsItem title="Privacy Policy" Icon={Shield} position="last" onPress={handlers.handlePrivacy} />
    <SettingsItem
      title="Log out"
      Icon={LogOut}
      isBusy={handlers.isLoggingOut}
      onPress={handlers.handleSignOut}
    />
    <SettingsItem title="Delete account" Icon={Trash} onPress={handlers.handleOpenDeleteAccountBottomSheet} />
    <Text size="sm" contrast="low" style={styles.version}>
      Version: {appVersion}
    </Text>
    {isDevBuild && <DevSettingsItems />}
  </SettingsPage>
);

const styles = StyleSheet.create({ version: { margin: spacing.md, marginTop: spacing.xs } });
