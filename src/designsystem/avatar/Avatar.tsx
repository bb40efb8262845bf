import { useState } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type ImageRequireSource,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { getInitialsFromFullName } from '#/foundation/text';
import { Picture } from '#/platform/picture';
import { palette } from '../tokens';

type Props = {
  name?: string | null;
  size: number;
  avatarUrl?: string | ImageRequireSource | null;
  isRound?: boolean;
  /** `avatarUrl` is a picture that ships with the application, not an address. */
  isLocalImage?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Once its picture has failed it shows initials for good: where the person can change, key it by the address. */
export function Avatar({ name, size, avatarUrl, isRound, isLocalImage, style }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const shape = { width: size, height: size, borderRadius: isRound ? Math.floor(size / 2) : 2 };

  return (
    <View aria-hidden style={[styles.box, shape, style]}>
      {avatarUrl && !hasFailed ? (
        <Picture
          testID="avatar-picture"
          source={isLocalImage ? (avatarUrl as ImageRequireSource) : { uri: String(avatarUrl) }}
          onError={() => setHasFailed(true)}
          style={[styles.box, shape]}
        />
      ) : (
        <Text
          allowFontScaling={false}
          style={[styles.initials, { fontSize: Math.floor(0.4 * size), minWidth: size }]}
        >
          {getInitialsFromFullName(name)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.neutral[700] },
  initials: { color: palette.neutral[50], textAlign: 'center' },
});
