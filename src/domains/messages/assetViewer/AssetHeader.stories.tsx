/*
 * Shows the header in isolation by writing a made-up state into the real player's store. The
 * decorator turns the two boolean controls into a player state, and the two stories differ only in
 * whether the item has a waveform.
 */
import { useLayoutEffect, type ComponentType } from 'react';
import { playerReset, playerStore, type PlayerItem } from '#/core/player';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { AssetHeader } from './AssetHeader';

type Args = { playerItem: PlayerItem; isBuffering: boolean; isPlaying: boolean };

/**
 * Layout effects run before the passive effects of the same commit. With `useEffect` the header's
 * would come first, since a child's effects run before its parent's.
 */
function PlayerStateDecorator(Story: ComponentType, { args }: { args: Args }) {
  const { playerItem, isBuffering, isPlaying } = args;
  const unlessBuffering = isPlaying ? 'Playing' : 'Paused';
  // Buffering wins: with both controls on, the state is 'Loading', not 'Playing'.
  const playerState = isBuffering ? 'Loading' : unlessBuffering;
  // Before the header's own effect, which would hand an item that isn't current to the real player.
  useLayoutEffect(() => {
    void playerReset();
    playerStore.set('story', { playerState, currentItem: playerItem });
    // Empties the store again, so that the made-up item isn't left as the current one for whatever
    // is shown next.
    return () => playerStore.set('story', { playerState: 'Paused', currentItem: undefined });
  }, [playerState, playerItem]);
  return <Story />;
}

export default {
  title: 'Domains/Messages/Components/AssetHeader',
  component: AssetHeader,
  decorators: [CenterViewDecorator, PlayerStateDecorator],
  args: { isBuffering: false, isPlaying: false },
  argTypes: { isBuffering: { control: 'boolean' }, isPlaying: { control: 'boolean' } },
} satisfies Meta<Args>;

const playerItem = { id: 'player-id', url: 'player-url', title: 'Asset title' };

export const WithSlider: StoryObj<Args> = { args: { playerItem } };

export const WithWaveform: StoryObj<Args> = {
  args: { playerItem: { ...playerItem, waveformData: [0, 1, 2, 3, 4, 22, 18, 15, 3, 19, 5, 1] } },
};
