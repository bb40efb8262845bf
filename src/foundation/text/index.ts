export * from './dates';
export * from '@tavro/models/enums/languages';
export * from './text';
