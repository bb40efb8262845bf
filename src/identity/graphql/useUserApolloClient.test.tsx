import { renderHook } from '@testing-library/react-native';
import { connectToService } from '#/testing/renderWithService';
import { createApolloClient } from './createApolloClient';
import { useUserApolloClient } from './useUserApolloClient';

jest.mock('./createApolloClient', () => ({
  createApolloClient: jest.fn(() => ({ closeSocket: jest.fn() })),
}));

test('the client of a user who has left loses its socket and gets no more tokens', async () => {
  const { result, unmount } = renderHook(() => useUserApolloClient('alex'), {
    wrapper: connectToService().wrapper,
  });
  const [{ getAccessToken, getAuthorizationHeader }] = jest.mocked(createApolloClient).mock.lastCall!;
  expect(await getAccessToken()).toBe('access-token');

  unmount();
  expect([await getAccessToken(), await getAuthorizationHeader()]).toEqual([null, {}]);
  expect(result.current.client.closeSocket).toHaveBeenCalled();
});
