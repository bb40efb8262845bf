import { act, renderHook, waitFor } from '@testing-library/react-native';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { connectToService } from '#/testing/renderWithService';
import { Alex } from '../../../service/src/features/identity/accounts';
import { GetAccountInformationQuery } from './account.generated';
import { accountInformationQueryMapper } from './accountInformationQueryMapper';
import { accountInformationStore } from './accountInformationStore';
import { accountInformationVariables, useLoadAccountInformation } from './useLoadAccountInformation';

test('the store follows every reply and keeps its values through a failure', async () => {
  const addMetadata = jest.spyOn(BugsnagIntegration, 'addMetadata');
  const { wrapper, control } = connectToService();
  const style = () => accountInformationStore.getState().userPreferences?.defaultMasteringStyle;
  const { result } = renderHook(useLoadAccountInformation, { wrapper });
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(style()).toBe('PS2'));
  expect(addMetadata).toHaveBeenCalledWith('user', { subscription_plan: ['mastering-advanced'] });

  control.fail({ name: 'GetAccountInformation', network: true });
  await act(result.current.refetch);
  expect([style(), result.current.isLoading]).toEqual(['PS2', false]);

  control.setPreferences({ userId: Alex, defaultMasteringStyle: 'PS3' });
  await act(result.current.refetch);
  await waitFor(() => expect(style()).toBe('PS3'));
});

test.each([
  [
    { mp3watermark: 3 },
    { credits: { mp3: { balance: 3, isUnlimited: false } }, hasSomeMasteringCredits: true },
  ],
  [
    { wav: 'unlimited' },
    {
      credits: { mp3: { isUnlimited: false }, wav: { isUnlimited: true } },
      hasSomeUnlimitedMasteringCredits: true,
    },
  ],
  [
    { samples: 5 },
    {
      credits: { samples: { balance: 5 } },
      hasSomeMasteringCredits: false,
      hasSomeUnlimitedMasteringCredits: false,
    },
  ],
] as const)('the credits %j are mapped', async (amounts, mapped) => {
  const { client, control } = connectToService();
  control.setCredits({ userId: Alex, mp3: 0, mp3watermark: 0, wav: 0, hdwav: 0, ...amounts });
  const { data } = await client.query({
    query: GetAccountInformationQuery,
    variables: accountInformationVariables,
  });
  expect(accountInformationQueryMapper(data)).toMatchObject(mapped);
});
