export { action } from './action';
export * from './decorators';
export * from './graphql';
export type { ArgTypes, Decorator, DecoratorArgs, Meta, StoryFn, StoryObj } from './types';
export * from './pictures';
export { OpenButton } from './OpenButton';
export * from './emptyFunctions';
export { mockBuilder } from './mockBuilder';
