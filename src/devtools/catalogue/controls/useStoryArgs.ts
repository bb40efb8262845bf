import { useState } from 'react';
import type { Args } from '../../storyKit/types';
import type { Story } from '../storiesOf';

export type StoryArgs = ReturnType<typeof useStoryArgs>;

/** `edition` grows with each change. As a `key` it builds the story anew, with unused mocks and an empty cache. */
export function useStoryArgs({ id, initialArgs }: Story) {
  const [held, setHeld] = useState({ id, edits: {} as Args, edition: 0, resets: 0 });
  if (held.id !== id) setHeld({ id, edits: {}, edition: 0, resets: 0 });
  const { edits, edition, resets } = held;
  return {
    args: { ...initialArgs, ...edits },
    edition,
    resets,
    setArg: (name: string, value: unknown) =>
      setHeld({ id, edits: { ...edits, [name]: value }, edition: edition + 1, resets }),
    reset: () => setHeld({ id, edits: {}, edition: edition + 1, resets: resets + 1 }),
  };
}
