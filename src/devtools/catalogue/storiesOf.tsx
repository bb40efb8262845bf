/*
 * Turns a story file into the list that the catalogue shows: each named export becomes a `Story`
 * with an id, a readable name, merged args and a `View`. The args reach the story and its
 * decorators through `ArgsContext`, so the composed components stay the same when args change.
 */
import { createContext, use, type ComponentType } from 'react';
import { action } from '../storyKit/action';
import type { Args, ArgTypes, Decorator, Meta, StoryFn, StoryObj } from '../storyKit/types';

export type StoryFile = { default: Meta } & Record<string, unknown>;

export type Story = {
  id: string;
  title: string;
  name: string;
  initialArgs: Args;
  argTypes: ArgTypes;
  takesArgs: boolean;
  /** The story inside its decorators. */
  View: ComponentType<{ args: Args }>;
};

const ArgsContext = createContext<Args>({});

/**
 * Splits before a capital after a small letter or digit, and before the last capital of a run:
 * 'WithABList' becomes 'With AB List'.
 */
const inWords = (key: string) => key.replace(/([a-z\d])([A-Z])|([A-Z])([A-Z][a-z])/g, '$1$3 $2$4');
/**
 * 'Group/Thing' becomes 'group-thing', so with the name above the id is
 * 'group-thing--with-ab-list'.
 */
const slug = (text: string) => text.toLowerCase().replace(/[^a-z\d]+/g, '-');

function mergeArgTypes(ofFile: ArgTypes = {}, ofStory: ArgTypes = {}): ArgTypes {
  const names = Object.keys({ ...ofFile, ...ofStory });
  return Object.fromEntries(names.map((name) => [name, { ...ofFile[name], ...ofStory[name] }]));
}

/**
 * An `action` goes before a `defaultValue`, and a type with neither adds no arg.
 */
const argsFromTypes = (argTypes: ArgTypes): Args =>
  Object.fromEntries(
    Object.entries(argTypes)
      .map(([name, type]) => [name, type.action ? action(type.action) : type.defaultValue] as const)
      .filter(([, value]) => value !== undefined),
  );

function decorate(Inner: ComponentType, decorator: Decorator): ComponentType {
  return function Decorated() {
    return decorator(Inner, { args: use(ArgsContext) });
  };
}

function compose(Content: ComponentType<Args>, decorators: readonly Decorator[] = []): Story['View'] {
  const Bare = () => <Content {...use(ArgsContext)} />;
  // Each decorator wraps the result so far, so the last one lies outermost.
  const Decorated = decorators.reduce(decorate, Bare);
  return function StoryView({ args }) {
    return (
      <ArgsContext value={args}>
        <Decorated />
      </ArgsContext>
    );
  };
}

/**
 * Later spreads win in `initialArgs`: defaults from types, then the file's args, then the story's.
 * A story without a render function takes args through the file's component; one with it must
 * declare a parameter.
 */
export function storiesOf({ default: meta, ...named }: StoryFile): Story[] {
  return Object.entries(named as Record<string, StoryFn | StoryObj>).map(([key, story]) => {
    const render = typeof story === 'function' ? story : story.render;
    const argTypes = mergeArgTypes(meta.argTypes, story.argTypes);
    return {
      id: `${slug(meta.title)}--${slug(inWords(key))}`,
      title: meta.title,
      name: inWords(key),
      initialArgs: { ...argsFromTypes(argTypes), ...meta.args, ...story.args },
      argTypes,
      takesArgs: !render || render.length > 0,
      View: compose(render ?? (meta.component as ComponentType<Args>), meta.decorators),
    };
  });
}
