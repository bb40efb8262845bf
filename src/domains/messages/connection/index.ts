export * from './channelHooks';
export { ChatClientContext, useChatClient } from './ChatClientContext';
export { ChatLoadingAndErrorView } from './ChatLoadingAndErrorView';
export { useChatState } from './useChatState';
