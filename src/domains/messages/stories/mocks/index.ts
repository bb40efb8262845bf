export * from './attachments';
export * from './channel';
export * from './channelState';
export * from './client';
export * from './contexts';
export * from './messages';
export * from './users';
