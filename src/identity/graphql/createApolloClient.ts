import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { Config } from '#/core/config';

export const createApolloClient = (token: string) =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: new HttpLink({ uri: Config.apiUrl, headers: { authorization: `Bearer ${token}` } }),
  });
