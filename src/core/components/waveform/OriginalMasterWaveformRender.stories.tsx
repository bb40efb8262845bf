/*
 * Shows the two-layer waveform with a working seek, and with the original alone. `Seekable` plays
 * the part of the owner: it keeps the position in a shared value and writes each touched share
 * back into it, so the played part follows the finger without a React redraw.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Button, spacing } from '#/designsystem';
import { CenterViewDecorator, emptyFunction, type Meta } from '#/devtools/storyKit';
import { OriginalMasterWaveformRender } from './OriginalMasterWaveformRender';
import { createRandomWaveform } from './stories/createRandomWaveform';

export default {
  title: 'Core/Player/OriginalMasterWaveformRender',
  decorators: [CenterViewDecorator],
} satisfies Meta;

type Props = Partial<ComponentProps<typeof OriginalMasterWaveformRender>> & { startsAt: number };

function Seekable({ startsAt, ...waveforms }: Props) {
  // `startsAt` counts on the first render alone; after that the touches own the position.
  const position = useSharedValue(startsAt);
  return (
    <View style={styles.waveforms}>
      <OriginalMasterWaveformRender
        {...waveforms}
        playbackDuration={120}
        playbackRelativePosition={position}
        internalSeekStart={emptyFunction}
        internalSeekEnd={emptyFunction}
        onValueChange={(value) => position.set(value)}
      />
    </View>
  );
}

export function Default() {
  // Kept in state, because the toggle redraws this story and would otherwise produce new random
  // bars each time.
  const [original] = useState(() => createRandomWaveform());
  // The master is 1.5 times the original and sets the common scale, so the tallest original bar
  // fills two thirds of the height whether or not the master is shown.
  const [isMasterShown, setIsMasterShown] = useState(true);
  return (
    <View style={styles.column}>
      <Seekable
        startsAt={0.3}
        originalWaveformData={original}
        masterWaveformData={original.map((value) => value * 1.5)}
        hideMaster={!isMasterShown}
      />
      <Button title="Toggle master waveform" onPress={() => setIsMasterShown(!isMasterShown)} />
    </View>
  );
}

export const OriginalOnly = () => <Seekable startsAt={0.5} originalWaveformData={createRandomWaveform()} />;

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: spacing.md },
  waveforms: { width: '100%', height: 200 },
});
