/*
 * Gathers the stories from the `.stories.tsx` files when it loads, sorted by title, and finds one
 * by its id.
 */
import { storiesOf, type StoryFile } from './storiesOf';

declare const require: {
  context(folder: string, deep: boolean, pattern: RegExp): { keys(): string[]; (key: string): StoryFile };
};

const initialSelection = { kind: 'DesignSystem/Button', name: 'All Buttons' };

const files = require.context('../..', true, /\.stories\.tsx$/);

export const stories = [...files.keys()]
  .flatMap((path) => storiesOf(files(path)))
  .sort((a, b) => a.title.localeCompare(b.title));

/**
 * An unknown or absent id falls back to the initial selection, then to the first story.
 */
export const findStory = (id: string | undefined) =>
  stories.find((story) => story.id === id) ??
  stories.find(({ title, name }) => title === initialSelection.kind && name === initialSelection.name) ??
  stories[0]!;
