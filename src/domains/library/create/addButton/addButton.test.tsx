import { renderHookAsync } from '@testing-library/react-native';
import { bottomActionSheetStore } from '#/designsystem';
import type { FeatureFlagName } from '#/identity';
import { connectToService } from '#/testing/renderWithService';
import { useAnimatedFloatingButtonHandler } from './useAnimatedFloatingButtonHandler';

type Folder = Parameters<typeof useAnimatedFloatingButtonHandler>[0];

test.each<[Folder, FeatureFlagName[], string]>([
  [undefined, [], 'Master, Stems, Upload, Folder'],
  [undefined, ['E_StudioAI'], 'Master, Stems, Studio AI, Upload, Folder'],
  [{ folderId: 'demos', canHaveSubFolders: true }, ['E_StudioAI'], 'Master, Upload, Folder'],
  [{ folderId: 'demos' }, [], 'Master, Upload'],
])('in %j with the flags %j the add button offers %s', async (folder, flags, offered) => {
  const { wrapper } = connectToService(undefined, flags);
  const { result } = await renderHookAsync(() => useAnimatedFloatingButtonHandler(folder), { wrapper });
  result.current.handleOnPress();
  const rows = bottomActionSheetStore.getState().data ?? [];
  expect(rows.map((row) => 'text' in row && row.text).join(', ')).toBe(offered);
});
