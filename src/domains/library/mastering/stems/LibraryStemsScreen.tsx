import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, MusicNote, palette, spacing, Text, useBreakpoint } from '#/designsystem';
import type { ScreenProps } from '#/foundation/navigation';
import { ModalPage } from '../ModalPage';
import { StemChips } from './StemChips';
import { useLibraryStemsScreen, type LibraryStemsState } from './useLibraryStemsScreen';

function Block({ label, isWide, children }: PropsWithChildren<{ label: string; isWide: boolean }>) {
  return (
    <View style={[styles.block, isWide && styles.centred]}>
      <Text style={isWide && styles.bold}>{label}</Text>
      {children}
    </View>
  );
}

const StemsTrackName = ({ name }: { name: string }) => (
  <View style={styles.track}>
    <View style={styles.tile}>
      <MusicNote color={palette.primary[300]} />
    </View>
    <Text numberOfLines={2} style={[styles.name, styles.bold]}>
      {name}
    </Text>
  </View>
);

function LibraryStemsTemplate({
  trackName,
  selectedVariants,
  toggleStemVariant,
  isLoading,
  createStems,
}: LibraryStemsState) {
  const isWide = useBreakpoint().dynamicStyles({ portrait: { md: false }, default: true });
  return (
    <ModalPage
      contentStyle={styles.page}
      footer={
        <Button
          title="Create Stem"
          isRounded
          isDisabled={selectedVariants.size === 0}
          isLoading={isLoading}
          onPress={createStems}
        />
      }
    >
      <Text contrast="low" style={isWide && styles.wideIntroduction}>
        Split audio files with ease, powered by Audioshake AI.
      </Text>
      <Block label="Your track" isWide={isWide}>
        <StemsTrackName name={trackName} />
      </Block>
      <Block label="Select all the stem types you need." isWide={isWide}>
        <StemChips selectedVariants={selectedVariants} toggleStemVariant={toggleStemVariant} />
      </Block>
    </ModalPage>
  );
}

export function LibraryStemsScreen({ route }: ScreenProps<'LibraryCreateStemsScreen'>) {
  return <LibraryStemsTemplate {...useLibraryStemsScreen(route.params)} />;
}

const styles = StyleSheet.create({
  page: { gap: spacing.xxl },
  wideIntroduction: { fontSize: 16, textAlign: 'center' },
  block: { gap: spacing.md },
  centred: { alignItems: 'center' },
  bold: { fontWeight: 'bold' },
  track: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  tile: {
    width: spacing.jb,
    height: spacing.jb,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.xs,
    backgroundColor: palette.neutral[800],
  },
  name: { flexShrink: 1 },
});
