/*
 * Lays out the section list as one scrolling page, with a header and a labelled region around each
 * entry. Titles double as React keys, so they must stay unique.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing, Text } from '#/designsystem';
import { sections } from './sections';

/** Every component of the design system in its variants, on one page. */
export function GalleryScreen() {
  // Added to the page's own bottom padding, so the last section can scroll clear of the system
  // area.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      testID="gallery"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, { paddingBottom: bottom + spacing.xxl }]}
    >
      {sections.map(({ title, Component }) => (
        <View key={title} role="region" aria-label={title} style={styles.section}>
          <Text size="xl" accessibilityRole="header">
            {title}
          </Text>
          <Component />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: spacing.md, gap: spacing.xxl },
  section: { gap: spacing.md },
});
