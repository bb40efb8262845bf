import { VideoView } from 'expo-video';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { spacing } from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { useVideoPlayback } from './useVideoPlayback';
import { ViewerFrame } from './ViewerFrame';

/** In a browser the hook gives what the view needs, but its type doesn't say so. */
type PlayerOfView = ComponentProps<typeof VideoView>['player'];

export function VideoViewerScreen({ route }: ScreenProps<typeof ScreenName.VideoViewer>) {
  const { player, wasReady, isLoading, hasFailed } = useVideoPlayback(route.params.videoUrl);
  return (
    <ViewerFrame isLoading={isLoading} hasFailed={hasFailed} closeButtonTop={spacing.jb}>
      {/* There but unseen until it is ready: a browser loads nothing without the view. */}
      <VideoView
        player={player as PlayerOfView}
        fullscreenOptions={{ enable: true }}
        allowsPictureInPicture
        playsInline
        style={wasReady ? styles.video : styles.unseen}
      />
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: '100%' },
  unseen: { width: '100%', height: '100%', opacity: 0 },
});
