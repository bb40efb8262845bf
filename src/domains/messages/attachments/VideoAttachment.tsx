/*
 * Draws a video as a box of fixed size, with its thumbnail and a mark for its state. A press
 * anywhere on the box opens the viewer, so the play mark is only a sign and no button of its own.
 * Without a preview address the press does nothing.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Loading, palette, PlayFilled } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { AttachmentStates } from '../constants';
import { CardRadius, CardWidth, PictureHeight, type CardProps } from './card';
import { CardPressable } from './CardPressable';

export function VideoAttachment({ attachment, onLongPress }: CardProps) {
  const { title, state, thumbnailUrl, previewUrl } = attachment;
  // The thumbnail comes first, so that the play mark is painted over it. A video that is processed
  // but already has a thumbnail shows that alone, without either mark.
  return (
    <CardPressable
      aria-label={title ? `Video: ${title}` : 'Video'}
      onPress={() => previewUrl && navigate(ScreenName.VideoViewer, { videoUrl: previewUrl })}
      onLongPress={onLongPress}
      style={styles.box}
    >
      {!!thumbnailUrl && (
        <Image
          accessibilityLabel=""
          source={{ uri: thumbnailUrl }}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      )}
      {!thumbnailUrl && state === AttachmentStates.Processing && <Loading style={styles.loading} />}
      {state === AttachmentStates.Available && (
        <View style={styles.playMark}>
          <PlayFilled size={20} color={palette.neutral[900]} />
        </View>
      )}
    </CardPressable>
  );
}

/**
 * Without as const the values would widen to string, which the style types don't accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The play mark is 36 wide with a radius of 18, which makes it a circle.
 */
const styles = StyleSheet.create({
  box: {
    ...centred,
    width: CardWidth,
    height: PictureHeight,
    borderRadius: CardRadius,
    overflow: 'hidden',
    backgroundColor: palette.neutral[700],
  },
  loading: { backgroundColor: 'transparent' },
  playMark: {
    ...centred,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: palette.neutral[50],
    // Or it would be lost on a bright picture.
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.45)',
  },
});
