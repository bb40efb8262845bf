// The application's logger needs React Native. In `.test.ts` files it only prints.
jest.mock('#/foundation/logging/appLogger', () => {
  const { LogService } =
    require('#/foundation/logging/LogService') as typeof import('#/foundation/logging/LogService');
  const { consoleSink } =
    require('#/foundation/logging/consoleSink') as typeof import('#/foundation/logging/consoleSink');
  const settings = {
    enabled: true,
    separator: ' :: ',
    console: { enabled: true, minLevel: 'WARN' },
  } as const;
  return { log: Object.assign(new LogService(consoleSink, settings), { setUserId() {} }) };
});
