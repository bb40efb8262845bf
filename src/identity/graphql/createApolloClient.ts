import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { Config } from '#/core/config';
import { apolloCacheConfig } from './cache/apolloCacheConfig';

export const createApolloClient = (token: string) =>
  new ApolloClient({
    cache: new InMemoryCache(apolloCacheConfig),
    link: new HttpLink({ uri: Config.apiUrl, headers: { authorization: `Bearer ${token}` } }),
  });
