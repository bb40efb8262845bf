/*
 * Shows the recipient line as either a search input or, once a project is selected, a chip with
 * its name. Dismissing the chip calls clearSelectedProject, which brings the input back with the
 * earlier search text, as that text stays in the screen's state. The input is read-only while
 * projects load.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '#/designsystem';
import { RecipientInput } from '../people/RecipientInput';
import { RecipientLine, recipientsStyle } from '../people/RecipientLine';
import type { ProjectsSearchState } from './useProjectsSearchScreen';

export function SearchInputField({ selectedProject, ...state }: ProjectsSearchState) {
  return (
    <RecipientLine>
      <View style={[recipientsStyle, styles.recipient]}>
        {selectedProject ? (
          <Chip
            isChecked
            name={selectedProject.name}
            fallback={selectedProject.name}
            imageUrl={selectedProject.thumbnailUrl ?? undefined}
            onDismiss={state.clearSelectedProject}
          />
        ) : (
          <RecipientInput
            placeholder="Type channel name"
            value={state.searchInputValue}
            onChangeText={state.onSearchInputChange}
            readOnly={state.isLoading}
            clearButtonMode="never"
          />
        )}
      </View>
    </RecipientLine>
  );
}

const styles = StyleSheet.create({ recipient: { flex: 1 } });
