import { aProject, aUserCardExtraInfo } from '#/devtools/schemaMocks.generated';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import { ChannelInfosQuery, ChannelUserInfosQuery } from '../channelInfo.generated';

export const aChannelInfosQueryMock = apolloMockBuilder({
  query: ChannelInfosQuery,
  variables: { projectId: 'project-id' },
  result: { projectById: aProject() },
});

export const aChannelUserInfosQueryMock = apolloMockBuilder({
  query: ChannelUserInfosQuery,
  variables: { id: 'a-user-id' },
  result: { userCardExtraInfo: aUserCardExtraInfo() },
});
