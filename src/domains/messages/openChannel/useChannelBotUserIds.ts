/*
 * Fetches the bot user ids of a project; without a project id it skips the query and reports a
 * finished, empty list, whereas undefined ids mean that no data has come.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { ChannelBotUserIdsQuery } from './project.generated';

export function useChannelBotUserIds(projectId: string | undefined) {
  const { data, error, loading } = useQuery(
    ChannelBotUserIdsQuery,
    projectId ? { variables: { projectId } } : skipToken,
  );
  return projectId
    ? { error, loading, channelBotUserIds: data?.botUsersIds }
    : { error: undefined, loading: false, channelBotUserIds: [] };
}
