/*
 * Builds the list of the application's screens while the module loads: every call of start or
 * after pushes one entry and returns it, so that later calls can hang further screens on it. A
 * screen is reached by its address, or by its way, which names the screen to begin on and the step
 * that leads on from there. Following the ways back ends at a screen made by start, which has an
 * address. The steps speak to a Hand alone, so the same list serves whatever drives the
 * application. A parent must be declared before the screens behind it, and so it also stands
 * earlier in the list.
 */
import type { TestService } from '../../service/src/testing';
import { NewMessage } from '../messages/network/people';
import { Robin } from '../support/test';

type Name = string | RegExp;

/** What leads from screen to screen, in a browser and on the phone's bundle. */
export type Hand = {
  press(name: Name): Promise<unknown>;
  /**
   * The opener is the control that brings up the entry: 'More actions for Morning' comes first,
   * then 'Move to...'.
   */
  choose(opener: Name, entry: Name): Promise<unknown>;
  /** Scrolls back to it first. */
  pressInChat(name: RegExp): Promise<unknown>;
  write(field: Name, text: string): Promise<unknown>;
};

export type Screen = {
  name: string;
  /** A text that it shows once it has loaded, and the screen before it doesn't. */
  sign: string | RegExp;
  /** Without one, a reload returns to the nearest screen before it that has an address. */
  address?: string;
  /**
   * The step starts on the screen in from, and gets the service too, so that it can set something
   * up before it acts, as createSong does.
   */
  way?: { from: Screen; go(hand: Hand, service: TestService): Promise<unknown> };
  /** Tabs take each other's place: the browser's back doesn't lead from one to the other. */
  isTab?: boolean;
  blocksHardwareBack?: boolean;
  userId?: string;
  needsDevBuild?: boolean;
  /** The sign stands in a page of the web application. */
  isWebPage?: boolean;
};

export const Screens: Screen[] = [];
/**
 * Goes back along the ways until a screen has none. For 'studio job' that is studio, then library,
 * which is returned; a screen without a way returns itself.
 */
export const firstOf = (screen: Screen): Screen => (screen.way ? firstOf(screen.way.from) : screen);

/**
 * Since more is spread last, it wins over the other fields. What comes back is the very object in
 * the list, not a copy.
 */
function start(name: string, sign: Screen['sign'], address: string, more?: Partial<Screen>): Screen {
  Screens.push({ name, sign, address, ...more });
  return Screens.at(-1)!;
}

type Go = NonNullable<Screen['way']>['go'];

/**
 * The user and the need for a development build pass from parent to child, so 'studio job' needs
 * one because studio does. Address, isTab, blocksHardwareBack and isWebPage are not passed on and
 * must be given anew. What stands in more overrides even the inherited values.
 */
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

const library = start('library', 'Track 01', '/library');
// Has the same address as the library above; only the user makes it show something else.
start('library, empty', 'Upload your own track', '/library', { userId: Robin });
after(library, 'folder', 'Rough Idea', (hand) => hand.press('Demos'), { address: '/library/folder/demos' });
after(library, 'album', 'Sunrise', (hand) => hand.press('First Light'), {
  address: '/library/album/first-light',
});
after(library, 'move', /^Move here/, (hand) => hand.choose('More actions for Morning', 'Move to...'));
const preview = after(library, 'master preview', 'Create master', (hand) =>
  hand.choose('More actions for Morning', 'Master preview'),
);
after(preview, 'master format', 'Continue', (hand) => hand.press('Create master'));
after(library, 'revision', /^Revis/, (hand) => hand.choose('More actions for Morning Master', /^Revise/));
after(library, 'stems', /stems$/i, (hand) => hand.choose('More actions for Track 01', /[Ss]tems$/));
after(library, 'choice of a channel', 'Demo Band', (hand) =>
  hand.choose('More actions for Morning', 'Send to a channel'),
);
after(library, 'studio editor', 'Drums', (hand) => hand.press('Sketch'));
const studio = after(
  library,
  'studio',
  'What song do you have in mind?',
  (hand) => hand.choose('Add', /^Studio AI/),
  { needsDevBuild: true },
);
/**
 * The pace is set before Create is pressed, so that it already holds when the job is asked for.
 */
const createSong: Go = async (hand, service) => {
  service.control.configure({ pace: 100 });
  await hand.write('Description', 'a slow song about rain');
  await hand.press('Create');
};
after(studio, 'studio job', 'Processing...', createSong, { blocksHardwareBack: true });

const chats = start('chats', 'Ann Sommer', '/messages');
start('chats, empty', 'Pretty quiet in here', '/messages', { userId: Robin });
const channels = after(chats, 'channels', 'Demo Band', (hand) => hand.press('Channels'), {
  address: '/channels',
  isTab: true,
});
start('chat', 'Can we try it a half step lower?', '/messages/alex-ann');
start('connection request', 'Accept', '/messages/alex-dan');
const band = after(channels, 'channel', 'Attach a file', (hand) => hand.press(/^Demo Band/), {
  address: '/messages/demo-band',
});
// From here to the mini library no screen has an address, so a reload on one of them comes back to
// the channel.
after(band, 'thread', 'Deal', (hand) => hand.pressInChat(/3 replies/));
// Picture and video can share the sign 'Close', because it only has to be missing from the channel
// they open from.
after(band, 'picture', 'Close', (hand) => hand.pressInChat(/^Picture:/));
after(band, 'video', 'Close', (hand) => hand.pressInChat(/^Video:/));
after(band, 'shared track', /^Comment at/, (hand) => hand.pressInChat(/\d comments/));
after(band, 'invitation to a channel', 'Invite people', (hand) =>
  hand.choose('More actions', 'Invite people'),
);
after(band, 'mini library', 'Track 01', (hand) => hand.choose('Attach a file', 'Library'));
const newMessage = start('new message', 'To:', NewMessage);
after(newMessage, 'network', 'Cleo Marsh', (hand) => hand.press(/^Browse TAVRO Network/));
after(newMessage, 'phone contacts', 'Invite contact', (hand) => hand.press(/^Invite from my contact list/));
after(newMessage, 'invitation by mail', 'Invite', async (hand) => {
  await hand.write(/^Type /, 'juno@example.com');
  await hand.press(/Send invite by email/);
});
start('sessions', 'Thursday mix review', '/sessions');

const releases = after(library, 'releases', 'Rough Draft', (hand) => hand.press(/^Releases/), {
  address: '/releases',
  isTab: true,
});
start('trends', /^Top /i, '/releases/trends');
start('earnings', '$1,284.37', '/releases/earnings');
// Shares its address with releases, and again differs by the user alone.
start('showcase', 'Start a release', '/releases', { userId: Robin });
after(releases, 'release', /Streams/, (hand) => hand.choose('More actions for Golden Hour', 'See trends'));
after(
  releases,
  'release wizard',
  'Add a track',
  (hand) => hand.choose('More actions for Rough Draft', 'Finish Release'),
  { blocksHardwareBack: true, isWebPage: true },
);

const settings = after(library, 'settings', 'Log out', (hand) => hand.press('Settings'), {
  address: '/account/settings',
});
after(settings, 'plans', /Manage Mastering/, (hand) => hand.press('Plans & credits'), {
  address: '/account/settings/plans',
});
after(settings, 'help', 'FAQ', (hand) => hand.press('Help'), { address: '/account/settings/help' });
