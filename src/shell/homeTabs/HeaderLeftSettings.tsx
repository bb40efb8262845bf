import { Pressable, StyleSheet } from 'react-native';
import { Avatar, spacing } from '#/designsystem';
import { ScreenName, navigate } from '#/foundation/navigation';
import { useAuth } from '#/identity';

const openSettings = () => navigate(ScreenName.SettingsStack, { screen: ScreenName.Settings });

export function HeaderLeftSettings() {
  const { userProfile } = useAuth();
  return (
    <Pressable role="button" aria-label="Settings" hitSlop={6} onPress={openSettings} style={styles.button}>
      <Avatar
        isRound
        size={32}
        name={userProfile?.name || userProfile?.email}
        avatarUrl={userProfile?.profilePicture72Url}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: spacing.md, marginRight: spacing.xs } });
