import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { reach } from '../messages/chat/conversation';
import { openTrack } from '../messages/chat/writing';
import { homeTab, topTab } from '../distribution/steps';
import { openFolder, row } from '../library/actions';
import { chooseFromMenu } from '../mastering/steps';
import { NewMessage, press, toLine } from '../messages/network/people';
import { choose, choose as chooseForRelease } from '../support/steps';
import { Robin } from '../support/test';

export type Screen = {
  name: string;
  /** A text that it shows once it has loaded, and the screen before it doesn't. */
  sign: string | RegExp;
  /** Without one, a reload returns to the nearest screen before it that has an address. */
  address?: string;
  way?: { from: Screen; go(page: Page, service: TestService): Promise<unknown> };
  /** Tabs take each other's place: the browser's back doesn't lead from one to the other. */
  isTab?: boolean;
  blocksHardwareBack?: boolean;
  userId?: string;
  needsDevBuild?: boolean;
};

export const Screens: Screen[] = [];

function start(name: string, sign: Screen['sign'], address: string, more?: Partial<Screen>): Screen {
  Screens.push({ name, sign, address, ...more });
  return Screens.at(-1)!;
}

type Go = NonNullable<Screen['way']>['go'];

function after(from: Screen, name: string, sign: Screen['sign'], go: Go, more?: Partial<Screen>): Screen {
  Screens.push({
    name,
    sign,
    way: { from, go },
    userId: from.userId,
    needsDevBuild: from.needsDevBuild,
    ...more,
  });
  return Screens.at(-1)!;
}

const pressing = (name: string | RegExp) => (page: Page) => press(page, name);
const pressingInChat = (name: RegExp) => async (page: Page) => (await reach(page, name)).click();
const choosing = (opener: string | RegExp, text: string | RegExp) => async (page: Page) => {
  await press(page, opener);
  await page.getByRole('dialog').getByRole('button', { name: text, exact: true }).click();
};

const library = start('library', 'Track 01', '/library');
start('library, empty', 'Upload your own track', '/library', { userId: Robin });
after(library, 'folder', 'Rough Idea', (page) => openFolder(page, 'Demos'), {
  address: '/library/folder/demos',
});
after(library, 'album', 'Sunrise', (page) => openFolder(page, 'First Light'), {
  address: '/library/album/first-light',
});
after(library, 'move', /^Move here/, (page) => choose(page, 'Morning', 'Move to...'));
const preview = after(library, 'master preview', 'Create master', (page) =>
  chooseFromMenu(page, 'Morning', 'Master preview'),
);
after(preview, 'master format', 'Continue', pressing('Create master'));
after(library, 'revision', /^Revis/, (page) => chooseFromMenu(page, 'Morning Master', 'Revise.*'));
after(library, 'stems', /stems$/i, (page) => chooseFromMenu(page, 'Track 01', '.*[Ss]tems'));
after(library, 'choice of a channel', 'Demo Band', (page) => choose(page, 'Morning', 'Send to a channel'));
after(library, 'studio editor', 'Drums', (page) => row(page, 'Sketch').click());
const studio = after(library, 'studio', 'What song do you have in mind?', choosing('Add', /^Studio AI/), {
  needsDevBuild: true,
});
const createSong: Go = async (page, service) => {
  service.control.configure({ pace: 100 });
  await page.getByLabel('Description').fill('a slow song about rain');
  await press(page, 'Create');
};
after(studio, 'studio job', 'Processing...', createSong, { blocksHardwareBack: true });

const chats = start('chats', 'Ann Sommer', '/messages');
start('chats, empty', 'Pretty quiet in here', '/messages', { userId: Robin });
const channels = after(chats, 'channels', 'Demo Band', (page) => topTab(page, 'Channels').click(), {
  address: '/channels',
  isTab: true,
});
start('chat', 'Can we try it a half step lower?', '/messages/alex-ann');
start('connection request', 'Accept', '/messages/alex-dan');
const band = after(channels, 'channel', 'Attach a file', pressing(/^Demo Band/), {
  address: '/messages/demo-band',
});
after(band, 'thread', 'Deal', pressingInChat(/3 replies/));
after(band, 'picture', 'Close', pressingInChat(/^Picture/));
after(band, 'video', 'Close', pressingInChat(/^Video/));
after(band, 'shared track', /^Comment at/, async (page) => {
  await reach(page, /\d comments/);
  await openTrack(page, 'Morning');
});
after(band, 'invitation to a channel', 'Invite people', choosing('More actions', 'Invite people'));
after(band, 'mini library', 'Track 01', choosing('Attach a file', 'Library'));
const newMessage = start('new message', 'To:', NewMessage);
after(newMessage, 'network', 'Cleo Marsh', pressing(/^Browse TAVRO Network/));
after(newMessage, 'phone contacts', 'Invite contact', pressing(/^Invite from my contact list/));
after(newMessage, 'invitation by mail', 'Invite', async (page) => {
  await toLine(page).fill('juno@example.com');
  await press(page, /Send invite by email/);
});
start('sessions', 'Thursday mix review', '/sessions');

const releases = after(library, 'releases', 'Rough Draft', (page) => homeTab(page, 'Releases').click(), {
  address: '/releases',
  isTab: true,
});
start('trends', /^Top /i, '/releases/trends');
start('earnings', '$1,284.37', '/releases/earnings');
start('showcase', 'Start a release', '/releases', { userId: Robin });
after(releases, 'release', /Streams/, (page) => chooseForRelease(page, 'Golden Hour', 'See trends'));
after(releases, 'release wizard', 'Add a track', choosing('More actions for Rough Draft', 'Finish Release'), {
  blocksHardwareBack: true,
});

const settings = after(library, 'settings', 'Log out', pressing('Settings'), {
  address: '/account/settings',
});
after(settings, 'plans', /Manage Mastering/, pressing('Plans & credits'), {
  address: '/account/settings/plans',
});
after(settings, 'help', 'FAQ', pressing('Help'), { address: '/account/settings/help' });
