/*
 * Shows the projects whose name contains the search text, and reports a press so that the project
 * becomes the selected one. Filtering happens here on the loaded projects, with no request per
 * keystroke.
 */
import { StyleSheet } from 'react-native';
import {
  Avatar,
  GenericStateView,
  List,
  Loading,
  spacing,
  Text,
  TouchableBackgroundColor,
  useBusyAction,
} from '#/designsystem';
import { rowStyles, RowTexts } from '../people/RowTexts';
import type { Project, ProjectsSearchState } from './useProjectsSearchScreen';

export function ResultContent({ projects, searchInputValue, ...state }: ProjectsSearchState) {
  const [isRefreshing, whileRefreshing] = useBusyAction();
  // Case counts: "mix" finds "Remix" but not "Mix". An empty search keeps every project.
  const found = projects.filter(({ name }) => name.includes(searchInputValue));

  // Comes before the empty check, or the first load would claim that there are no channels.
  if (state.isLoading && found.length === 0) return <Loading />;
  if (projects.length === 0) return <GenericStateView title="You got no channels" />;
  // Reached when the selected project has no channel to preview; the list must not invite a second
  // choice.
  if (state.selectedProject) return null;
  return (
    <List
      data={found}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ProjectItem project={item} onPress={() => state.onProjectPress(item)} />}
      refreshing={isRefreshing}
      onRefresh={() => whileRefreshing(state.refetch)}
      ListEmptyComponent={<Text style={styles.nothing}>No channel found</Text>}
    />
  );
}

function ProjectItem({
  project: { name, thumbnailUrl },
  onPress,
}: {
  project: Project;
  onPress: () => void;
}) {
  return (
    <TouchableBackgroundColor onPress={onPress} style={rowStyles.row}>
      <Avatar size={spacing.xxl} name={name} avatarUrl={thumbnailUrl} />
      <RowTexts title={name} />
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({ nothing: { padding: spacing.md } });
