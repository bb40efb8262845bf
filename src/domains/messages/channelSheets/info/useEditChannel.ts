import { useApolloClient } from '@apollo/client/react';
import { UpdateChannelInfoMutation } from './channelInfo.generated';

export type ChannelInfoValues = { name: string; description: string };

export function useEditChannel() {
  const client = useApolloClient();
  async function handleEditChannel(variables: ChannelInfoValues & { projectId: string }) {
    await client.mutate({ mutation: UpdateChannelInfoMutation, variables });
  }
  return { handleEditChannel };
}
