import { StyleSheet, TextInput, View } from 'react-native';
import { Chip, fontSizes, palette, spacing, Text } from '#/designsystem';
import type { ProjectsSearchState } from './useProjectsSearchScreen';

const Placeholder = 'Type channel name';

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
        <TextInput
          aria-label={Placeholder}
          placeholder={Placeholder}
          placeholderTextColor={palette.neutral[500]}
          value={state.searchInputValue}
          onChangeText={state.onSearchInputChange}
          readOnly={state.isLoading}
          returnKeyType="search"
          keyboardAppearance="dark"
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
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: spacing.xxs,
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
