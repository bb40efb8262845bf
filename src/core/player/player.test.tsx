import { NavigationContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { EventIds, log } from '#/foundation/logging';
import { backgroundPlayer, cast, receiver, speaker } from '#/testing/fakePlayback';
import { aTrack, mountPlayer, settle, toasts } from '#/testing/mountPlayer';
import { renamePlayerItem, updatePlayerAfterDelete } from './actions/libraryChanges';
import { playerPlay, playerToggle } from './actions/play';
import { toggleRepeatMode_notThrowable } from './actions/repeat';
import { playerReset } from './actions/reset';
import { playerSkipToNext } from './actions/skip';
import { playerSeekTo } from './actions/transport';
import { mapLibraryItemsToPlayerItem } from './items';
import { usePlayerList } from './queue/usePlayerList';
import { playerStore } from './store/playerStore';

const state = playerStore.getState;
const item = (id: string) => mapLibraryItemsToPlayerItem([aTrack(id)])[0]!;
const press = (id: string) => settle(() => playerToggle(item(id)));
const queue = () =>
  state()
    .tracksQueue.map(({ id }) => id)
    .join('');

type ListProps = { ids: string; listKey?: string; nextPage?: string; isFocused?: boolean };

function Feed({ ids, listKey = 'top', nextPage = '' }: ListProps) {
  usePlayerList({
    listKey,
    items: ids.split('').map(aTrack),
    loadMoreData: async () => nextPage.split('').map(aTrack),
  });
  return null;
}

function List({ isFocused = true, ...list }: ListProps) {
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
  return (
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <Feed {...list} />
    </NavigationContext>
  );
}

test('only audio items with an address can be played', () => {
  const items = [
    { ...aTrack('folder'), type: 'Folder' as const },
    { ...aTrack('processing'), audioStream: null },
    { ...aTrack('empty'), audioStream: { urlMp3: '' } },
    aTrack('a'),
  ];
  expect(mapLibraryItemsToPlayerItem(items)).toMatchObject([{ id: 'a', url: 'a', title: 'Name of a' }]);
});

describe('the queue', () => {
  test('grows with the end of its list, and not with an upload on top', async () => {
    const { show } = await mountPlayer(<List ids="abc" />);
    await press('b');
    await show(<List ids="zabcde" />);
    await settle(() => speaker.playToEnd());
    await settle(() => speaker.playToEnd());
    expect([queue(), state().currentItem?.id, speaker.sounding]).toEqual(['abcde', 'd', 'd']);
  });

  test('goes on and pages from its own list while another has the focus', async () => {
    const screens = (isOnTop: boolean) => (
      <>
        <List ids="ab" nextPage="cd" isFocused={isOnTop} />
        <List ids={isOnTop ? 'x' : 'xy'} listKey="folder" nextPage="z" isFocused={!isOnTop} />
      </>
    );
    const { show } = await mountPlayer(screens(true));
    await press('a');
    expect(queue()).toBe('ab');
    await show(screens(false));
    await settle(() => speaker.playToEnd());
    await settle(() => speaker.playToEnd());
    expect([queue(), state().currentItem?.id, speaker.sounding]).toEqual(['abcd', 'c', 'c']);
  });

  test('is built from the list on screen again after a reset', async () => {
    await mountPlayer(<List ids="abc" />);
    await press('a');
    await settle(playerReset);
    expect([queue(), speaker.sounding]).toEqual(['', undefined]);
    await press('b');
    expect(queue()).toBe('abc');
  });

  test('is left out for an item that the list does not hold', async () => {
    await mountPlayer(<List ids="abc" />);
    await press('x');
    expect([queue(), speaker.sounding]).toEqual(['', 'x']);
  });

  test('follows renames and deletions, and is reset with the current item', async () => {
    await mountPlayer(<List ids="abc" />);
    await press('a');
    await settle(() => renamePlayerItem('c', 'Final'));
    await settle(() => updatePlayerAfterDelete([{ assetId: 'b' }]));
    await settle(playerSkipToNext);
    expect(state().currentItem).toMatchObject({ id: 'c', title: 'Final', libraryItem: { name: 'Final' } });
    await settle(() => updatePlayerAfterDelete([{ assetId: 'c' }]));
    expect([state().currentItem, speaker.sounding]).toEqual([undefined, undefined]);
  });

  test('does not outlive the signed-in session', async () => {
    const { unmount } = await mountPlayer(<List ids="ab" />);
    await press('a');
    await settle(() => appEvents.emit(TavroInternalEvent.Auth.Logout));
    expect(speaker.sounding).toBeUndefined();
    await unmount();
    await settle(backgroundPlayer.play);
    expect([queue(), state().currentItem, speaker.sounding]).toEqual(['', undefined, undefined]);
  });
});

describe('toggling', () => {
  test.each([
    [12, 12],
    [29.6, 0],
  ])('a track paused at %d s resumes at %d s', async (pausedAt, resumesAt) => {
    await mountPlayer();
    const answers: boolean[] = [];
    const toggle = () => settle(async () => answers.push(await playerToggle(item('a'))));
    await toggle();
    await toggle();
    await settle(() => playerSeekTo(pausedAt));
    await toggle();
    expect([answers, speaker.currentTime, speaker.sounding]).toEqual([[true, false, true], resumesAt, 'a']);
  });

  test('a prepared item waits at its place, and preparing it again does not interrupt it', async () => {
    await mountPlayer();
    await settle(() => playerPlay(item('a'), { prepareOnly: true, seekToSeconds: 7 }));
    expect([state().playerState, state().playbackPosition, speaker.sounding]).toEqual([
      'Paused',
      7,
      undefined,
    ]);
    await press('a');
    await settle(() => playerPlay(item('a'), { prepareOnly: true }));
    expect([state().playerState, speaker.currentTime, speaker.sounding]).toEqual(['Playing', 7, 'a']);
  });
});

describe('failures', () => {
  test('a refused play shows its reason, and the next press tries again', async () => {
    await mountPlayer(<List ids="ab" />);
    jest.spyOn(backgroundPlayer, 'setQueue').mockRejectedValueOnce(new Error('No decoder'));
    await press('a');
    expect([toasts(), state().playerState]).toEqual([['Failed to play audio: No decoder'], null]);
    await press('a');
    expect(speaker.sounding).toBe('a');
  });

  test('an address is renewed once for each place where it fails', async () => {
    const { renewals } = await mountPlayer(<List ids="ab" />);
    await press('a');
    const failAt = (position: number) =>
      settle(() => {
        speaker.currentTime = position;
        speaker.fail();
      });
    await failAt(10);
    expect([speaker.sounding, speaker.currentTime]).toEqual(['a?1', 10]);
    await failAt(20);
    expect([speaker.sounding, speaker.currentTime, toasts()]).toEqual(['a?2', 20, []]);
    await failAt(20);
    expect([renewals, state().playerState, toasts()]).toEqual([['a', 'a'], null, ['Failed to play audio']]);
  });

  test('a play that a headset asks for while the address is renewed does not end that', async () => {
    const { renewals } = await mountPlayer(<List ids="ab" />);
    await press('a');
    await settle(() => {
      speaker.fail();
      void backgroundPlayer.play();
      speaker.fail();
    });
    expect([speaker.sounding, renewals, toasts()]).toEqual(['a?1', ['a'], []]);
  });

  test('a refused repeat mode is not shown', async () => {
    await mountPlayer();
    await press('a');
    jest.spyOn(backgroundPlayer, 'setRepeatMode').mockRejectedValueOnce(new Error('Busy'));
    await settle(toggleRepeatMode_notThrowable);
    expect(state()).toMatchObject({ repeatMode: 'Off', isChangingRepeatMode: false });
    expect(log.error).toHaveBeenCalledWith(
      'Toggle repeat mode error',
      EventIds.PlayerRepeatModeError,
      expect.any(Error),
    );
  });
});

describe('casting', () => {
  test.each([
    [12, 12],
    [30, 0],
  ])('takes a track over from %d s at %d s', async (local, remote) => {
    await mountPlayer();
    await settle(() => playerPlay({ id: 'a', url: 'a', title: '' }));
    await settle(() => playerSeekTo(local));
    await settle(cast.showDeviceDialog);
    expect([speaker.sounding, receiver.sounding, receiver.position]).toEqual([undefined, 'a', remote]);
    expect(receiver.request).toMatchObject({
      autoplay: false,
      mediaInfo: { contentType: 'audio/mp3', metadata: { title: 'TAVRO track', images: [{ width: 900 }] } },
    });
  });

  test('a seek after the end plays the track again from there', async () => {
    await mountPlayer();
    await press('a');
    await settle(cast.showDeviceDialog);
    await settle(() => receiver.playToEnd());
    expect(state().googleCastPlayerState).toBe('Reached end');
    await settle(() => playerSeekTo(8));
    expect([receiver.sounding, receiver.position, state().playbackPosition]).toEqual(['a', 8, 8]);
  });

  test('a receiver that refuses the track leaves the music on the phone', async () => {
    await mountPlayer();
    await press('a');
    jest.spyOn(receiver, 'load').mockRejectedValueOnce(new Error('Unreachable'));
    await settle(cast.showDeviceDialog);
    expect([state().isGoogleCastConnected, speaker.sounding]).toEqual([false, 'a']);
    expect(toasts()).toEqual(['Failed to play audio: Unreachable']);
  });
});
