/*
 * Checks which destination each kind and payload leads to, with a row for the detail screen and
 * one for the fallback where a kind has both.
 */
import { destinationOf } from './destinations';

// The clock stands still at 5, so a `refreshTimestamp` taken during a test can be compared
// exactly.
jest.useFakeTimers({ now: 5 });
const tab = (screen: string, params?: object) => ({ screen: 'Home', params: { screen, params } });
const library = tab('Library', { refreshTimestamp: 5 });
const ids = { projectId: 'p', publicToken: 'a', privateToken: 'b' };

// `toEqual` ignores undefined fields, so the invitation with a null payload matches without naming
// `userId`. The extra field `other` must not reach the screen, and 'constructor', which plain
// objects inherit, must not count as a kind.
test.each([
  [
    'StemCompleted',
    { folderId: 'f' },
    { screen: 'LibraryFolder', params: { folderId: 'f', refreshTimestamp: 5 } },
  ],
  ['MasterReady', { folderId: '' }, library],
  ['AlbumReady', { albumId: 'a' }, { screen: 'LibraryAlbum', params: { albumId: 'a', refreshTimestamp: 5 } }],
  ['AlbumReady', { folderId: 'f' }, library],
  [
    'MessageReceived',
    { channelType: 't', channelId: 'c' },
    { screen: 'MessagesChannel', params: { channelType: 't', channelId: 'c' } },
  ],
  ['MessageReceived', { channelId: 'c' }, tab('Messages')],
  ['NetworkInviteToConnect', null, { screen: 'UserAcceptInvitation', params: { doNotAutoAccept: true } }],
  ['ProjectMemberInvited', { ...ids, other: 1 }, { screen: 'RedirectProjectToChannel', params: ids }],
  ['SessionStarted', { sessionUrl: 'https://s' }, { outsideUrl: 'https://s' }],
  ['SessionStarted', undefined, tab('Sessions')],
  [
    'ReleaseLinkReady',
    { upcCode: '1', albumTitle: 'T' },
    { screen: 'ReleaseInfo', params: { upc: '1', name: 'T' } },
  ],
  ['ReleaseRejected', {}, tab('Releases')],
  ['constructor', {}, undefined],
])('%s with %j', (kind, payload, destination) =>
  expect(destinationOf({ kind, payload })).toEqual(destination),
);
