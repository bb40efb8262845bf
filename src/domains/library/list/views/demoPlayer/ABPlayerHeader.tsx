import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { spacing, Text } from '#/designsystem';
import { Config } from '#/foundation/config';
import { openURL } from '#/platform/links';

const avatar = require('../../../../../../assets/player/ab/avatar.png') as number;

export function ABPlayerHeader() {
  return (
    <View style={styles.header}>
      <Text role="heading" size="xl" style={styles.text}>
        {'Experience TAVRO’s AI\nMastering magic'}
      </Text>
      <Pressable
        role="link"
        hitSlop={6}
        style={styles.artist}
        onPress={() => openURL(`${Config.networkUrl}/users/tavro-house-band`)}
      >
        <Image source={avatar} accessibilityLabel="" style={styles.avatar} />
        <Text contrast="low" style={styles.text}>
          “Low Tide” by TAVRO House Band
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spacing.lg },
  text: { textAlign: 'center', lineHeight: 32 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  avatar: { width: spacing.xl, height: spacing.xl, borderRadius: spacing.xl / 2 },
});
