import { StyleSheet, View } from 'react-native';
import { Avatar, Text, spacing } from '#/designsystem';
import type { UserProfile } from '#/identity';

export const SettingsAvatar = ({
  userProfile: { name, email, profilePicture72Url },
}: {
  userProfile: UserProfile;
}) => (
  <View style={styles.row}>
    <Avatar isRound size={48} name={name || email} avatarUrl={profilePicture72Url} />
    <View style={styles.lines}>
      <Text size="lg" numberOfLines={1} ellipsizeMode="middle">
        {name}
      </Text>
      <Text size="sm" contrast="low" numberOfLines={1} ellipsizeMode="middle">
        {email}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.lg,
    marginHorizontal: spacing.md,
  },
  lines: { flex: 1 },
});
