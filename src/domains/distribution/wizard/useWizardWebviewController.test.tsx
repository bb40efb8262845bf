import { act, renderHookAsync } from '@testing-library/react-native';
import { appEvents } from '#/foundation/events';
import { openURL } from '#/platform/links';
import { connectToService } from '#/testing/renderWithService';
import { DistributionInternalEvent } from '../events';
import { useWizardWebviewController } from './useWizardWebviewController';

const mockNavigation = { isFocused: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('#/platform/links', () => ({ openURL: jest.fn() }));

test.each([
  ['NavigateBack', undefined, 'announced r1, closed, answered'],
  ['NavigateToUrl', 'https://example.com/terms', 'opened, answered'],
  ['NavigateToUrl', 'javascript:alert(1)', ''],
  ['NavigateToUrl', 'tavro://library', ''],
  ['NavigateToUrl', { href: 'https://example.com' }, ''],
  ['NavigateToMobileScreen', { screen: 'constructor' }, 'announced r1, answered'],
  ['NavigateToMobileScreen', null, 'announced r1, answered'],
  ['Unheard', undefined, ''],
])('%s with %j: %s', async (kind, data, expected) => {
  const happened: string[] = [];
  mockNavigation.goBack.mockImplementation(() => happened.push('closed'));
  jest.mocked(openURL).mockImplementation(async () => void happened.push('opened'));
  const stop = appEvents.on(DistributionInternalEvent.HasUpdatedRelease, ({ releaseId }) =>
    happened.push(`announced ${releaseId}`),
  );
  const webViewRef = { current: { injectJavaScript: () => void happened.push('answered'), reload() {} } };
  const { result } = await renderHookAsync(
    () => useWizardWebviewController({ webViewRef, releaseId: 'r1' }),
    { wrapper: connectToService().wrapper },
  );
  await act(() =>
    result.current.actions.onMessage({
      nativeEvent: { url: '', data: JSON.stringify({ type: `request:${kind}`, data }) },
    }),
  );
  stop();
  expect(happened.join(', ')).toBe(expected);
});
