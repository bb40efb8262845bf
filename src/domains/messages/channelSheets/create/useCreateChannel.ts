import { useApolloClient } from '@apollo/client/react';
import { AnalyticsApplication, getAnalytics, InteractionSourceApplication } from '#/foundation/analytics';
import { CreateProjectMutation } from './createChannel.generated';

type NewChannel = { projectName: string; projectDescription: string };

export function useCreateChannel() {
  const client = useApolloClient();

  async function handleCreateChannel({ projectName, projectDescription }: NewChannel) {
    const { data } = await client.mutate({
      mutation: CreateProjectMutation,
      variables: {
        projectName,
        interactionSource: 'Messages',
        ...(projectDescription && { projectDescription }),
      },
    });
    const { id: projectId, chatChannelId } = data?.createNewProject ?? {};
    if (!projectId || !chatChannelId) throw new Error('Failed to create channel - Empty data returned');

    void getAnalytics().trackProjectCreated_FrontEnd(
      { interactionSourceApplication: InteractionSourceApplication.Messages, projectId },
      AnalyticsApplication.Projects,
    );
    return { projectId, chatChannelId };
  }
  return { handleCreateChannel };
}
