import type { MockLink } from '@apollo/client/testing';
import type { ComponentType, ReactNode } from 'react';
import type { Auth } from '#/identity';

export type Args = Record<string, unknown>;

/** The args that the shared decorators read. */
export type DecoratorArgs = {
  mocks?: readonly MockLink.MockedResponse[];
  featureFlags?: Record<string, boolean | undefined>;
  auth?: Partial<Auth>;
};

export type ControlType = 'text' | 'boolean' | 'number' | 'object' | 'color' | 'radio' | 'select';
export type ControlSettings = { min?: number; max?: number; step?: number; options?: readonly unknown[] };

type ArgType = ControlSettings & {
  control?: ControlType | (ControlSettings & { type: ControlType });
  /** The arg becomes a handler whose calls are recorded under this name. */
  action?: string;
  description?: string;
  defaultValue?: unknown;
  range?: boolean;
};

export type ArgTypes = Record<string, ArgType>;

/** Runs as a component, so it may use hooks. */
export type Decorator<Own = Args> = (
  Story: ComponentType,
  context: { args: Own & DecoratorArgs },
) => ReactNode;

/** A story file's default export. The first decorator lies innermost. */
export type Meta<Own = Args> = {
  title: string;
  component?: ComponentType<never>;
  decorators?: readonly (Decorator<Own> | Decorator<unknown>)[];
  args?: Partial<Own> & DecoratorArgs;
  argTypes?: ArgTypes;
};

type Annotations<Own> = { args?: Partial<Own> & DecoratorArgs; argTypes?: ArgTypes };
type Render<Own> = (args: Own & DecoratorArgs) => ReactNode;

export type StoryFn<Own = Args> = Render<Own> & Annotations<Own>;
export type StoryObj<Own = Args> = Annotations<Own> & { render?: Render<Own> };
