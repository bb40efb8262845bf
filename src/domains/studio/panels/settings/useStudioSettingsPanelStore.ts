/*
 * Backs the settings panel of one studio project: a query supplies its name, and the state joins
 * that query's loading with a running rename or delete. A rename goes through `runMutation` with
 * `tellIfDeleted` inside it, which swallows the error for a project deleted elsewhere, so the
 * toast here is left for the other failures.
 */
import { useQuery } from '@apollo/client/react';
import { showFailure } from '#/designsystem';
import { runMutation, useIsMutationRunning } from '#/identity';
import { renameLibraryRow, tellIfDeleted } from '../../project';
import {
  GetStudioProjectNameQuery,
  UpdateStudioProjectMutation,
  type ProjectFragment,
} from './settings.generated';
import { useDeleteProject } from './useDeleteProject';

export type StudioSettingsPanelStore = {
  state: { project?: ProjectFragment; isLoading: boolean };
  actions: { updateProject(name: string): Promise<unknown>; exportProject(): void; deleteProject(): unknown };
};

const exportProject = () => showFailure('Export not implemented yet');

export function useStudioSettingsPanelStore({
  projectId: id,
}: {
  projectId: string;
}): StudioSettingsPanelStore {
  const { data, loading, client } = useQuery(GetStudioProjectNameQuery, { variables: { id } });
  const { deleteProject, isDeleting } = useDeleteProject(id);
  // Holds the project id, so renaming one project does not mark another as loading. `runMutation`
  // and `useIsMutationRunning` must get the same key, or `isLoading` would miss the rename.
  const key = `renameStudioProject:${id}`;
  const isRenaming = useIsMutationRunning(key);

  const updateProject = (name: string) =>
    runMutation({
      key,
      run: () =>
        tellIfDeleted(
          client,
          id,
          client.mutate({
            mutation: UpdateStudioProjectMutation,
            variables: { id, input: { name } },
            update: (cache, answer) =>
              answer.data && renameLibraryRow(cache, answer.data.updateStudioProject),
          }),
        ),
      failure: { toast: 'Failed to update project' },
    });

  return {
    state: { project: data?.studioProject, isLoading: loading || isRenaming || isDeleting },
    actions: { updateProject, exportProject, deleteProject },
  };
}
