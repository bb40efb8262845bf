/*
 * Turns the store's projects into one of four views: an error text, a loading text, an empty text,
 * or a list of rows whose button opens a project by its id.
 */
import { StyleSheet, View } from 'react-native';
import { Button, LinkFilled, spacing, Text } from '#/designsystem';
import type { StudioHomeScreenStore } from './useStudioHomeScreenStore';

export function StudioProjectsList({ store }: { store: StudioHomeScreenStore }) {
  const { items, isLoading, error } = store.state.projects;
  // The order of the checks decides: an error hides projects that are already there, and so does
  // loading.
  if (error) return <Text>Error loading projects</Text>;
  if (isLoading || !items) return <Text>Loading projects...</Text>;
  // Missing items were caught above, so `length` can be read here.
  if (items.length === 0) return <Text>No projects found</Text>;
  return (
    <View style={styles.list}>
      {items.map(({ id, name }) => (
        <View key={id} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <Button
            accessibilityLabel={`Open ${name}`}
            variant="ghost"
            size="sm"
            icon={{ Element: LinkFilled, position: 'left' }}
            onPress={() => store.actions.openProject(id)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { maxWidth: '80%' },
});
