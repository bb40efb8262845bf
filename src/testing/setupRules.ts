// The application's logger needs React Native. In `.test.ts` files it only prints.
jest.mock('#/core/logging/appLogger', () => {
  const { LogService } = require('#/core/logging/LogService') as typeof import('#/core/logging/LogService');
  const { consoleSink } =
    require('#/core/logging/consoleSink') as typeof import('#/core/logging/consoleSink');
  const settings = {
    enabled: true,
    separator: ' :: ',
    console: { enabled: true, minLevel: 'WARN' },
  } as const;
  return { log: Object.assign(new LogService(consoleSink, settings), { setUserId() {} }) };
});
