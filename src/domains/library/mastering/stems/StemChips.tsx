import { StyleSheet, View } from 'react-native';
import { BassGuitar, Drum, Microphone, MirroredWaveform } from '#/core/rows/shapes';
import { Chip, outlined, palette, spacing, withIcon, type IconComponent } from '#/designsystem';
import type { StemType } from '#/identity/schema.generated';
import type { LibraryStemsState } from './useLibraryStemsScreen';

const MicrophoneOutlined = withIcon(outlined(Microphone), 'MicrophoneOutlined');
const DrumsOutlined = withIcon(outlined(Drum), 'DrumsOutlined');
const BassOutlined = withIcon(outlined(BassGuitar), 'BassOutlined');
const WaveformMirrorOutlined = withIcon(outlined(MirroredWaveform), 'WaveformMirrorOutlined');
const NoteOutlined = withIcon(
  outlined('<circle cx="9" cy="17.5" r="3.5"/><path d="M12.5 17.5V3c.6 2.8 2.7 4.4 6 5"/>'),
  'NoteOutlined',
);

/** In the order in which they are offered. */
const Icons: Record<StemType, IconComponent> = {
  Vocals: MicrophoneOutlined,
  Drums: DrumsOutlined,
  Bass: BassOutlined,
  Other: WaveformMirrorOutlined,
  Instrumental: NoteOutlined,
};
const Types = Object.keys(Icons) as StemType[];

export function StemChips({
  selectedVariants,
  toggleStemVariant,
}: Pick<LibraryStemsState, 'selectedVariants' | 'toggleStemVariant'>) {
  return (
    <View style={styles.chips}>
      {Types.map((type) => {
        const isChecked = selectedVariants.has(type);
        const color = isChecked ? palette.primary[300] : palette.neutral[400];
        return (
          <Chip
            key={type}
            name={type}
            Icon={{ Component: Icons[type], color }}
            isCheckbox
            isChecked={isChecked}
            onPress={() => toggleStemVariant(type)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
