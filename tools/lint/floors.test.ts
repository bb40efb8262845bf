import { objectionTo } from './floors';

test.each([
  ['foundation/logging/log.ts', '#/designsystem', /higher floor/],
  ['foundation/logging/log.ts', '../../core/player/playerStore', /higher floor/],
  ['domains/library/rows/Row.tsx', '#/domains/messages', /not the other way round/],
  ['domains/library/rows/Row.tsx', './Row.stories', /higher floor/],
  ['domains/library/rows/Row.tsx', '../stories/mocks', /higher floor/],
  ['designsystem/Button.stories.tsx', '#/shell/App', /higher floor/],
  ['identity/auth/useAuth.ts', '#/core/player', /higher floor/],
  ['core/player/actions.ts', '#/domains/library', /higher floor/],
  ['shell/App.tsx', '#/webPages', /higher floor/],
  ['domains/library/index.ts', '#/shell/App', /higher floor/],
  ['domains/messages/Chat.tsx', '../library/list/LibraryList', /through '#\/domains\/library'/],
  ['foundation/config/Config.ts', '#/platform/buildInfo/index.web', /through '#\/platform\/buildInfo'/],
  ['domains/library/upload.ts', 'expo-file-system', /src\/platform/],
  ['domains/distribution/stores.ts', '@tavro/models', /enums\/<subject>/],
])('%s may not import %s', (file, source, reason) => {
  expect(objectionTo(file, source)).toMatch(reason);
});

test.each([
  ['core/player/actions.ts', '#/identity/schema.generated'],
  ['domains/messages/Chat.tsx', '#/domains/library'],
  ['domains/library/list/LibraryList.tsx', '../rows/Row'],
  ['designsystem/Button.stories.tsx', '#/devtools/catalogue'],
  ['platform/files/index.ts', 'expo-file-system'],
  ['designsystem/Avatar.tsx', 'expo-image'],
  ['domains/distribution/stores.ts', '@tavro/models/enums/dsps'],
  ['domains/distribution/Stores.stories.tsx', '@tavro/models'],
])('%s may import %s', (file, source) => {
  expect(objectionTo(file, source)).toBeUndefined();
});
