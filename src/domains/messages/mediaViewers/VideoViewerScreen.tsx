import { VideoView } from 'expo-video';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { spacing } from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { usePauseOutOfSight } from './usePauseOutOfSight';
import { useVideoPlayback } from './useVideoPlayback';
import { ViewerFrame } from './ViewerFrame';

/** In a browser the hook gives what the view needs, but its type doesn't say so. */
type PlayerOfView = ComponentProps<typeof VideoView>['player'];

export function VideoViewerScreen({ route }: ScreenProps<typeof ScreenName.VideoViewer>) {
  const { player, wasReady, isPlaying, isLoading, hasFailed } = useVideoPlayback(route.params.videoUrl);
  const ownWindowEvents = usePauseOutOfSight(player);
  return (
    <ViewerFrame isLoading={isLoading} hasFailed={hasFailed} closeButtonTop={spacing.jb}>
      {/* Its own controls lie along its edges. */}
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.frame}>
        {/* There but unseen until it is ready: a browser loads nothing without the view. */}
        <VideoView
          player={player as PlayerOfView}
          fullscreenOptions={{ enable: true }}
          allowsPictureInPicture
          // Android's controls have no button for it.
          startsPictureInPictureAutomatically={isPlaying}
          playsInline
          {...ownWindowEvents}
          style={wasReady ? styles.video : styles.unseen}
        />
      </SafeAreaView>
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  video: { width: '100%', height: '100%' },
  unseen: { width: '100%', height: '100%', opacity: 0 },
});
