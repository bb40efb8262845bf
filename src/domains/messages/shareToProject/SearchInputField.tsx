import { StyleSheet, View } from 'react-native';
import { Chip, palette, spacing, Text } from '#/designsystem';
import { RecipientInput } from '../people/RecipientInput';
import type { ProjectsSearchState } from './useProjectsSearchScreen';

export function SearchInputField({ selectedProject, ...state }: ProjectsSearchState) {
  return (
    <View style={styles.row}>
      <Text>To:</Text>
      {selectedProject ? (
        <View style={styles.chip}>
          <Chip
            isChecked
            name={selectedProject.name}
            fallback={selectedProject.name}
            imageUrl={selectedProject.thumbnailUrl ?? undefined}
            onDismiss={state.clearSelectedProject}
          />
        </View>
      ) : (
        <RecipientInput
          placeholder="Type channel name"
          value={state.searchInputValue}
          onChangeText={state.onSearchInputChange}
          readOnly={state.isLoading}
          clearButtonMode="never"
          style={styles.field}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 57,
    paddingHorizontal: spacing.md,
    borderBottomWidth: 1,
    borderColor: palette.neutral[700],
    backgroundColor: palette.neutral[1000],
  },
  chip: { flexShrink: 1 },
  field: { flex: 1 },
});
