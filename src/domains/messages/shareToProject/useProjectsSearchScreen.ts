/*
 * Holds the state for sharing imported assets into a project: the search, the choice, the comment
 * and the mutation. Sending reads the assets from their store, shares them and then drops them,
 * and the emptied store is what makes useGoBackIfNoImportedAssets leave the screen. One loading
 * flag and one error flag cover both the query and the mutation.
 */
import { useMutation, useQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { readImportedAssets } from '#/core/pickedAssets';
import { settled } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { chatStore, useRemoveImportedAssetsOnBackButtonPress } from '../openChannel';
import { ProjectAutocompleteQuery, ShareInProjectMutation } from './shareToProject.generated';
import { useGoBackIfNoImportedAssets } from './useGoBackIfNoImportedAssets';

export type Project = ProjectAutocompleteQuery['projects']['data'][number];

export function useProjectsSearchScreen() {
  const navigation = useNavigation();
  const [searchInputValue, onSearchInputChange] = useState('');
  const [additionalCommentValue, onAdditionalCommentInputChange] = useState('');
  const [selectedProject, selectProject] = useState<Project>();
  // Asks for 100 projects at most, and the search only filters those that came back.
  const query = useQuery(ProjectAutocompleteQuery, {
    variables: { tab: 'MyProjects', limit: 100, sources: [], states: [] },
    fetchPolicy: 'network-only',
  });
  const [share, sharing] = useMutation(ShareInProjectMutation);
  // A ref, because it changes at once: a second press before the next render would still see the
  // old loading state and send twice.
  const hasSent = useRef(false);

  const leaveFor = useGoBackIfNoImportedAssets();
  useRemoveImportedAssetsOnBackButtonPress();
  // Not when the preview unmounts: by then the channel's own screen has put its channel in.
  useEffect(() => navigation.addListener('beforeRemove', chatStore.reset), [navigation]);

  async function sendMessage() {
    if (!selectedProject) return log.debug('No project id', EventIds.ChannelWithoutId);
    if (hasSent.current) return;
    hasSent.current = true;
    const { id: projectId, chatChannelId } = selectedProject;
    // Read at the moment of sending, so the ids that are sent and dropSent come from the same
    // reading.
    const { importedAssets, dropSent } = readImportedAssets();
    const assetIds = importedAssets.map(({ id }) => id);
    // A failure comes back as the mutation's error.
    const [{ status }] = await Promise.allSettled([
      share({ variables: { projectId, assetIds, message: additionalCommentValue } }),
    ]);
    // hasSent stays true here; the error view takes over, and its retry opens sending again.
    if (status === 'rejected') return;
    if (!chatChannelId) log.debug('No chat channel id', EventIds.ChannelWithoutId);
    // Must come before dropSent: the effect that runs on the empty store reads this id to choose
    // between the channel and going back.
    leaveFor(chatChannelId);
    dropSent();
  }

  function clearSelectedProject() {
    // Once sending has begun, the choice is fixed, as the assets are on their way to that project.
    if (hasSent.current) return;
    selectProject(undefined);
    chatStore.reset();
  }

  /** Back to the form as it was, with the comment that was typed. */
  async function retry() {
    hasSent.current = false;
    sharing.reset();
    if (query.error) await settled(query.refetch());
  }

  return {
    retry,
    projects: query.data?.projects.data ?? [],
    selectedProject,
    onProjectPress: (project: Project) => selectProject(project),
    clearSelectedProject,
    searchInputValue,
    // Takes plain text only, while the bare setter would accept an updater function as well.
    onSearchInputChange: (text: string) => onSearchInputChange(text),
    additionalCommentValue,
    onAdditionalCommentInputChange: (text: string) => onAdditionalCommentInputChange(text),
    sendMessage,
    isLoading: query.loading || sharing.loading,
    hasError: !!(query.error ?? sharing.error),
    refetch: () => settled(query.refetch()),
  };
}

export type ProjectsSearchState = ReturnType<typeof useProjectsSearchScreen>;
