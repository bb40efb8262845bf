/*
 * Shows the settings as a scrolling list: the profile once there is one, a log-out row, the
 * version and, in a development build, the feature flags.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text, spacing } from '#/designsystem';
import { SettingsAvatar } from '../components/SettingsAvatar';
import { SettingsItem } from '../components/SettingsItem';
import { Flag, LogOut } from '../icons';
import { useSettingsScreen } from './useSettingsScreen';

/**
 * Takes the hook's whole result as props, so it can be rendered from a made-up state.
 */
export const SettingsList = (state: ReturnType<typeof useSettingsScreen>) => (
  <ScrollView contentContainerStyle={styles.content}>
    {state.userProfile && <SettingsAvatar userProfile={state.userProfile} />}
    <SettingsItem title="Log out" Icon={LogOut} onPress={state.handleSignOut} />
    <Text size="sm" contrast="low" style={styles.version}>
      Version: {state.appVersion}
    </Text>
    {state.isDevBuild && <SettingsItem title="Feature flags" Icon={Flag} onPress={state.openFeatureFlags} />}
  </ScrollView>
);

export const SettingsScreen = () => <SettingsList {...useSettingsScreen()} />;

/**
 * On a window wider than 640 the column stops growing and stays centred.
 */
const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingHorizontal: spacing.md },
  version: { marginTop: spacing.xs, marginBottom: spacing.md },
});
