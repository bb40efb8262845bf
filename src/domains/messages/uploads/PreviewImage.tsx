/*
 * Shows the thumbnail of a picked image and falls back to the given icon when it can't be loaded.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { palette, spacing, type IconComponent } from '#/designsystem';

export function PreviewImage({ uri, DefaultIcon }: { uri: string; DefaultIcon: IconComponent }) {
  // Once set, this lasts until the component is mounted anew, even if uri changes.
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <DefaultIcon size={spacing.xxl} color={palette.neutral[200]} />;
  return (
    <Image
      aria-hidden
      testID="upload-thumbnail"
      source={{ uri }}
      resizeMode="contain"
      onError={() => setHasFailed(true)}
      style={styles.thumbnail}
    />
  );
}

const styles = StyleSheet.create({ thumbnail: { width: spacing.xxl, height: spacing.xxl } });
