import { StyleSheet, View } from 'react-native';
import { Chip, outlined, palette, spacing, withIcon } from '#/designsystem';
import { StemType } from '#/identity/schema.generated';
import type { LibraryStemsState } from './useLibraryStemsScreen';

const MicrophoneOutlined = withIcon(
  outlined(
    '<rect x="9" y="2.5" width="6" height="11.5" rx="3"/><path d="M5.5 11a6.5 6.5 0 0 0 13 0M12 17.5v4M8.5 21.5h7"/>',
  ),
  'MicrophoneOutlined',
);
const DrumsOutlined = withIcon(
  outlined(
    '<ellipse cx="12" cy="12.5" rx="8.5" ry="2.5"/><path d="M3.5 12.5v6c0 1.4 3.8 2.5 8.5 2.5s8.5-1.1 8.5-2.5v-6M8 14.8v5.9M16 14.8v5.9M4.5 2.5L15 7.5M19.5 2.5L9 7.5"/>',
  ),
  'DrumsOutlined',
);
const BassOutlined = withIcon(
  outlined(
    '<path d="M11.5 9.5c-1.5-1-3.3-.5-3.8 1.2-.4 1.3-1.2 1.6-2.5 1.9-2.8.7-3.4 3.7-.5 6.7 3 2.9 6 2.3 6.7-.5.3-1.3.6-2.1 1.9-2.5 1.7-.5 2.2-2.3 1.2-3.8M9.5 14.5L18 6M6.5 15.5l2 2M17.2 5.2l2.7-2.7 1.6 1.6-2.7 2.7z"/>',
  ),
  'BassOutlined',
);
const WaveformMirrorOutlined = withIcon(
  outlined('<path d="M2 10v4M6 8v8M10 3v18M14 6v12M18 8v8M22 10v4"/>'),
  'WaveformMirrorOutlined',
);
const NoteOutlined = withIcon(
  outlined('<circle cx="9" cy="17.5" r="3.5"/><path d="M12.5 17.5V3c.6 2.8 2.7 4.4 6 5"/>'),
  'NoteOutlined',
);

const Stems = [
  [StemType.Vocals, MicrophoneOutlined],
  [StemType.Drums, DrumsOutlined],
  [StemType.Bass, BassOutlined],
  [StemType.Other, WaveformMirrorOutlined],
  [StemType.Instrumental, NoteOutlined],
] as const;

export function StemChips({
  selectedVariants,
  toggleStemVariant,
}: Pick<LibraryStemsState, 'selectedVariants' | 'toggleStemVariant'>) {
  return (
    <View style={styles.chips}>
      {Stems.map(([type, Component]) => {
        const isChecked = selectedVariants.has(type);
        const color = isChecked ? palette.primary[300] : palette.neutral[400];
        return (
          <Chip
            key={type}
            name={type}
            Icon={{ Component, color }}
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
