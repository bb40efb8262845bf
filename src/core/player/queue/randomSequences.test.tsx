import { backgroundPlayer, cast, receiver, speaker } from '#/testing/fakePlayback';
import { aTrack, mountPlayer, settle } from '#/testing/mountPlayer';
import { seededRandom } from '#/testing/random';
import { renamePlayerItem, updatePlayerAfterDelete } from '../actions/libraryChanges';
import { playerGoOnAlone, playerPlay, playerToggle } from '../actions/play';
import { toggleRepeatMode_notThrowable } from '../actions/repeat';
import { playerReset } from '../actions/reset';
import { playerSkipToNext, playerSkipToPrevious } from '../actions/skip';
import { playerSeekTo } from '../actions/transport';
import { mapLibraryItemsToPlayerItem } from '../items';
import { activePlayState } from '../store/playerState';
import { dispatch, playerStore } from '../store/playerStore';
import { setLoadMoreData } from './paging';

const Lists = ['a', 'b'];
const idOf = (url: string | undefined) => url?.split('?')[0];

function movesFor({ below, pick }: ReturnType<typeof seededRandom>) {
  const trackOf = (list: string) => aTrack(`${list}${below(9)}`);
  const pageOf = (list: string) => Array.from({ length: below(5) }, () => trackOf(list));
  const anyItem = () => mapLibraryItemsToPlayerItem([trackOf(pick(Lists))])[0]!;
  const listedItem = () => pick(playerStore.getState().libraryAudioItems) ?? anyItem();
  const { getState } = playerStore;
  for (const list of Lists) setLoadMoreData(list, async () => pageOf(list));

  return {
    showList(listKey = pick(Lists)) {
      dispatch({ type: 'showList', listKey, items: mapLibraryItemsToPlayerItem(pageOf(listKey)) });
    },
    hideList: () => dispatch({ type: 'hideList', listKey: pick(Lists) }),
    pressRow: () => playerToggle(listedItem()),
    pressAnotherRow: () => playerToggle(listedItem()),
    pressPlayPause: () => playerToggle(getState().currentItem ?? listedItem()),
    playStranger: () => playerPlay(anyItem(), { seekToSeconds: below(20), prepareOnly: !below(3) }),
    goOnAlone() {
      const { currentItem } = getState();
      if (currentItem) void playerGoOnAlone(currentItem);
    },
    next: playerSkipToNext,
    previous: playerSkipToPrevious,
    lockScreenNext: backgroundPlayer.skipToNext,
    lockScreenPlay: backgroundPlayer.play,
    seek: () => playerSeekTo(below(40)),
    repeat: toggleRepeatMode_notThrowable,
    trackEnds: () => [speaker, receiver].forEach((output) => output.playToEnd()),
    remove: () => updatePlayerAfterDelete([{ assetId: listedItem().id }, { assetId: anyItem().id }]),
    rename: () => renamePlayerItem(listedItem().id, `Take ${below(99)}`),
    addressExpires: () => speaker.refused.add(listedItem().url),
    connectionBreaks: () => speaker.sounding && speaker.fail(),
    castOrStopCasting: cast.showDeviceDialog,
    reset: () => !below(3) && playerReset(),
  };
}

async function truths() {
  const state = playerStore.getState();
  const { currentItem, tracksQueue, queueListKey } = state;
  const native = await backgroundPlayer.getStatus();
  const ids = tracksQueue.map(({ id }) => id);
  const playState = activePlayState(state);
  return {
    actual: {
      heard: [speaker.sounding, receiver.sounding].filter(Boolean).map(idOf),
      loaded: native.trackId,
      repeatMode: native.repeatMode,
      isStuckLoading: playState === 'Loading',
      queue: ids,
      isCurrentQueued: !ids.length || ids.includes(currentItem?.id ?? ''),
    },
    expected: {
      heard: playState === 'Playing' ? [currentItem?.id] : [],
      loaded: currentItem?.id ?? null,
      repeatMode: state.repeatMode,
      isStuckLoading: false,
      queue: [...new Set(ids)].filter((id) => id[0] === queueListKey),
      isCurrentQueued: true,
    },
  };
}

test.each(Array.from({ length: 40 }, (_, seed) => seed))(
  'what is shown is what sounds, seed %i',
  async (seed) => {
    await mountPlayer();
    const random = seededRandom(seed);
    const moves = Object.entries(movesFor(random));
    const history: string[] = [];

    for (let step = 0; step < 100; step++) {
      // Up to three moves at once, a few promise steps apart: the player is still busy with the one before.
      await settle(async () => {
        for (let left = random.below(3); left >= 0; left--) {
          const [name, move] = random.pick(moves);
          history.push(name);
          void move();
          for (let gap = random.below(6); gap > 0; gap--) await Promise.resolve();
        }
      });
      history.push('|');
      const { actual, expected } = await truths();
      const after = history.slice(-14).join(' ');
      expect({ after, ...actual }).toEqual({ after, ...expected });
    }
  },
);
