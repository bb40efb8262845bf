/*
 * Deletes a project once the user has confirmed it in a modal, and then leaves the editor. The
 * backend comes first, then `forgetProject`, and navigation only after both have succeeded.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { modalStore } from '#/designsystem';
import { runMutation, useIsMutationRunning } from '#/identity';
import { useStudioNavigation } from '../../components/useStudioNavigation';
import { whenFocused } from '../../components/whenFocused';
import { forgetProject, saysDeleted, withoutAsking } from '../../project';
import { DeleteStudioProjectMutation } from './settings.generated';

/**
 * An error that says the project is already deleted counts as success, so `forgetProject` still
 * runs; any other error is thrown on and skips it.
 */
async function deleteEverywhere(client: ApolloClient, id: string) {
  await client
    .mutate({ mutation: DeleteStudioProjectMutation, variables: { id } })
    .catch((error: unknown) => {
      // Another device may have been quicker.
      if (!saysDeleted(error)) throw error;
    });
  await forgetProject(client, id);
}

export function useDeleteProject(projectId: string) {
  const client = useApolloClient();
  const navigation = useStudioNavigation();
  // Both `runMutation` and `useIsMutationRunning` must get this same key, or `isDeleting` would
  // miss the deletion. The id in it keeps projects apart.
  const key = `deleteStudioProject:${projectId}`;

  function leaveEditor() {
    modalStore.close();
    // As the only route the editor takes the studio with it, and there is no first route to return to.
    if (navigation.getState().index === 0) navigation.goBack();
    else navigation.popToTop();
  }

  async function confirm() {
    const isDeleted = await runMutation({
      key,
      run: () => deleteEverywhere(client, projectId),
      failure: { toast: 'Failed to delete project' },
    });
    // A failed deletion leaves the user in the editor.
    if (isDeleted) whenFocused(navigation, () => withoutAsking(leaveEditor));
  }

  // This only opens the modal; nothing is deleted until its submit button calls `confirm`.
  const deleteProject = () =>
    modalStore.open({
      header: { title: 'Delete project?' },
      content: {
        text: 'Please confirm that you want to permanently delete your project, associated data and assets.\nThis cannot be undone.',
        maxWidth: 300,
      },
      footer: {
        submitButton: { title: 'Delete', variant: 'danger', onPress: confirm },
        cancelButton: { title: 'Cancel' },
      },
    });

  return { deleteProject, isDeleting: useIsMutationRunning(key) };
}
