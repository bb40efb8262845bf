import { StyleSheet, View } from 'react-native';
import { SeekProgressBar } from '#/core/components';
import { spacing, Text, useBreakpoint, type Responsive } from '#/designsystem';
import { ControlsMaxWidth, ModalPage } from '../ModalPage';
import { ABPlayerWaveform } from './ABPlayerWaveform';
import { Loudness, Style, VersionChoice } from './choices';
import { CreateMasterButton } from './CreateMasterButton';
import { PreviewPlayPauseButton } from './PreviewPlayPauseButton';
import type { PreviewData } from './previewSounds';
import type { usePreviewABPlayerView } from './usePreviewABPlayerView';
import { VolumeCheckbox } from './VolumeCheckbox';

const Sizes: Responsive<{ seekBar: number; play: number }> = {
  portrait: {
    sm: { seekBar: 150, play: 90 },
    ms: { seekBar: 160, play: 90 },
    md: { seekBar: 160, play: 100 },
    ml: { seekBar: 170, play: 110 },
    xl: { seekBar: 200, play: 140 },
  },
  landscape: { lg: { seekBar: 120, play: 90 }, xl: { seekBar: 120, play: 100 } },
  default: { seekBar: 200, play: 130 },
};

/** Below this the usual gaps push the styles out of sight, and nothing would tell that the page scrolls. */
const ShortWindow = 600;

type Props = ReturnType<typeof usePreviewABPlayerView> & { data: PreviewData };

export function PreviewABPlayerTemplate({ data, ...state }: Props) {
  const { selectedType, selectedStyle, selectedLoudness, playbackProgress, durationSeconds, isReady } = state;
  const { dynamicStyles, orientation, height } = useBreakpoint();
  const sizes = dynamicStyles(Sizes);

  return (
    <ModalPage
      contentStyle={[styles.page, height < ShortWindow && styles.tight]}
      footer={
        <CreateMasterButton
          assetId={data.asset.id}
          masteringStyle={selectedStyle}
          masteringIntensity={selectedLoudness}
          assetVersionId={state.assetVersionId}
          isDisabled={!isReady}
        />
      }
    >
      <Text role="heading" size="xl" numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
        {data.asset.name ?? ''}
      </Text>
      <SeekProgressBar
        height={sizes.seekBar}
        progress={playbackProgress}
        durationSeconds={durationSeconds}
        onPress={state.handleSeekAudio}
      >
        {!!data.previews.Original.waveform?.length && (
          <ABPlayerWaveform
            selectedType={selectedType}
            selectedStyle={selectedStyle}
            selectedLoudness={selectedLoudness}
            playbackDuration={durationSeconds}
            playbackPosition={playbackProgress}
            data={data}
          />
        )}
      </SeekProgressBar>
      <PreviewPlayPauseButton
        size={sizes.play}
        isLoading={state.isInitializing}
        isPlaying={state.isPlaying}
        isDisabled={!isReady}
        onPress={state.handlePlayPause}
      />
      <View style={[styles.version, height < ShortWindow && { gap: spacing.xs }]}>
        <VersionChoice onSelect={state.setSelectedType} />
        <VolumeCheckbox
          isVolumeMatchChecked={state.isVolumeMatchChecked}
          setIsVolumeMatchChecked={state.setIsVolumeMatchChecked}
        />
      </View>
      <View style={orientation === 'landscape' ? styles.settingsInRow : styles.settings}>
        <Style handleSelectStyle={state.handleSelectStyle} />
        <Loudness handleSelectLoudness={state.handleSelectLoudness} />
      </View>
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 960,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: spacing.md,
    paddingTop: spacing.sm,
  },
  tight: { gap: spacing.xs, paddingTop: spacing.xxs },
  title: { maxWidth: '100%', textAlign: 'center' },
  version: { width: '50%', minWidth: 190, maxWidth: 320, gap: spacing.md },
  settings: { width: '100%', maxWidth: ControlsMaxWidth, gap: spacing.md },
  settingsInRow: { width: '100%', flexDirection: 'row', gap: spacing.xxl },
});
