export * from './dates';
export * from '@tavro/models/enums/languages';
export * from './pluralize';
export * from './text';
