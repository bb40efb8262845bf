/*
 * Draws the first two users as overlapping round avatars in a square, and ignores the others.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/designsystem';

type Props = { usersList: readonly { name?: string; avatarUrl?: string }[]; size: number };

export function AvatarGroup({ usersList: [first, second], size }: Props) {
  // For a size of 36 each avatar measures Math.round(24.12) = 24, so they overlap by 12 in both
  // directions. The second is drawn earlier, which leaves the first on top.
  const shape = { isRound: true, size: Math.round(size * 0.67) };
  return (
    <View style={{ width: size, height: size }}>
      {second && <Avatar {...shape} name={second.name} avatarUrl={second.avatarUrl} style={styles.second} />}
      {first && <Avatar {...shape} name={first.name} avatarUrl={first.avatarUrl} style={styles.first} />}
    </View>
  );
}

const styles = StyleSheet.create({
  first: { position: 'absolute', bottom: 0, left: 0 },
  second: { position: 'absolute', top: 0, right: 0 },
});
