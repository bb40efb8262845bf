import { skipToken, useQuery } from '@apollo/client/react';
import { ChannelInfosQuery, ChannelUserInfosQuery } from './channelInfo.generated';

export function useChannelInfo(projectId: string | undefined) {
  // What is held shows at once. Without asking again, a rename by somebody else would never show here.
  const project = useQuery(
    ChannelInfosQuery,
    projectId ? { variables: { projectId }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  const found = project.data?.projectById;
  const owner = useQuery(ChannelUserInfosQuery, found ? { variables: { id: found.owner.id } } : skipToken);
  return {
    loading: !projectId || (project.loading && !found),
    error: (found ? undefined : project.error) ?? owner.error,
    channel: found ? { ...found, owner: owner.data?.userCardExtraInfo ?? undefined } : undefined,
  };
}

export type ChannelInfo = ReturnType<typeof useChannelInfo>;
