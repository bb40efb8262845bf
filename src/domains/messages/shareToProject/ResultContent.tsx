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
import type { Project, ProjectsSearchState } from './useProjectsSearchScreen';

export function ResultContent({ projects, searchInputValue, ...state }: ProjectsSearchState) {
  const [isRefreshing, whileRefreshing] = useBusyAction();
  const found = projects.filter(({ name }) => name.includes(searchInputValue));

  if (state.isLoading && found.length === 0) return <Loading />;
  if (projects.length === 0) return <GenericStateView title="You got no channels" />;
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
    <TouchableBackgroundColor onPress={onPress} style={styles.row}>
      <Avatar size={spacing.xxl} name={name} avatarUrl={thumbnailUrl} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </TouchableBackgroundColor>
  );
}

const styles = StyleSheet.create({
  nothing: { padding: spacing.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  name: { flex: 1 },
});
