export { ApolloClientDevTools, useReactNavigationDevTools } from './inspectors';
export { useInstallDevTools } from './useInstallDevTools';
