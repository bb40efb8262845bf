/*
 * Shows lyrics as a scrolling list of sections, with a heading where a section has a title.
 * `parseLyrics` does the splitting, so the panel needs no handling of its own for null.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Container, spacing, Text } from '#/designsystem';
import { parseLyrics } from './parseLyrics';

type Props = { lyrics?: string | null };

export function StudioLyricsPanelTemplate({ lyrics }: Props) {
  const sections = parseLyrics(lyrics);
  // Only null, undefined or empty lyrics end here; text without any title still gives one section.
  if (sections.length === 0) {
    return (
      <Container isPageLayout>
        <Text contrast="low">No lyrics</Text>
      </Container>
    );
  }
  // The index is the key because titles can repeat, as with two sections called Chorus.
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.sections}>
      {sections.map(({ title, content }, index) => (
        <View key={index} style={styles.section}>
          {title && (
            <Text role="heading" size="sm" contrast="low" style={styles.title}>
              {title}
            </Text>
          )}
          <Text size="xl">{content}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

export const StudioLyricsPanel = ({ lyrics }: Props) => <StudioLyricsPanelTemplate lyrics={lyrics} />;

const styles = StyleSheet.create({
  scroll: { width: '100%' },
  sections: { gap: spacing.lg, padding: spacing.md },
  section: { gap: spacing.xs },
  title: { fontWeight: '700', textTransform: 'uppercase' },
});
