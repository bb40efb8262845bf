/*
 * Tests where a tapped push notification leads, and how long its banner stays. A table gives the
 * payloads and destinations for each kind, and a loop turns it into one test per kind, which taps
 * every payload both in the running application and with a restart. The tests after it cover what
 * the table cannot: unknown kinds, links that lead outside, an open full player and the banner's
 * time. Pushes go out through service.control, and a tap needs a registered device first, which
 * tapPush waits for.
 */
import type { PushNotificationKind } from '../../src/foundation/push/kinds';
import { fullPlayer, openFullPlayer, playTrack } from '../player/player';
import { expectDestination, returnToHomeTabs, Shown, type Destination } from '../shell/destinations';
import { Alex, expect, Robin, test } from '../support/test';
import { tapPush } from './support';

/**
 * Where a list ends with an empty payload, it settles where the tap leads when the details are
 * missing.
 */
type Case = [payload: Record<string, unknown>, shown: Destination];

const aboutRelease = (upcCode: string): Case[] => [
  [{ upcCode, albumTitle: 'Golden Hour' }, Shown.Release],
  [{}, Shown.Releases],
];

/** By its type, a new kind cannot be left out. */
const casesByKind = (upc: string): Record<PushNotificationKind, Case[]> => ({
  MasterReady: [
    [{ folderId: 'demos' }, Shown.Folder],
    [{}, Shown.Library],
  ],
  MessageReceived: [
    [{ channelType: 'messaging', channelId: 'alex-ann' }, ['Ann Sommer', /^Today$|^Yesterday$/]],
    [{}, Shown.Messenger],
  ],
  StemCompleted: [
    [{ folderId: 'demos' }, Shown.Folder],
    [{}, Shown.Library],
  ],
  SessionStarted: [[{}, Shown.Sessions]],
  AlbumReady: [
    [{ albumId: 'first-light' }, Shown.Album],
    [{}, Shown.Library],
  ],
  NetworkInviteToConnect: [[{ userId: 'dan-ito' }, ['Dan Ito', /^Accept/]]],
  ProjectMemberInvited: [[{ projectId: 'demo-band' }, Shown.Band]],
  ReleaseLinkReady: aboutRelease(upc),
  ReleaseAlbumPlayCount: aboutRelease(upc),
  ReleaseRejected: aboutRelease(upc),
  ReleaseUpdatesAccepted: aboutRelease(upc),
});

// Only the keys matter here: tests are declared before there is a service to ask, so the real code
// is filled in once the test runs.
for (const kind of Object.keys(casesByKind('')) as PushNotificationKind[]) {
  test(`${kind} leads to its screen, in the running application and when the tap starts it`, async ({
    page,
    service,
    openSignedIn,
  }) => {
    // Each payload is tapped twice, once with a full load of the application, which takes longer
    // than the usual time limit allows for.
    test.slow();
    const { upc } = service.control.releases({ searchPattern: 'Golden Hour' })[0]!;
    await openSignedIn();
    for (const [payload, shown] of casesByKind(upc!)[kind])
      for (const startsApp of [false, true]) {
        // Starts on a tab other than the one expected, so that staying where it was cannot pass
        // for arriving: from Library if Sessions is the goal, otherwise from Sessions.
        await page.getByRole('tab', { name: shown === Shown.Sessions ? 'Library' : 'Sessions' }).click();
        // The wait has to begin before the tap, or a quick load would be missed. Without a restart
        // this is false, and awaiting it passes at once.
        const start = startsApp && page.waitForEvent('load');
        await tapPush(page, service, { kind, payload, startsApp });
        await start;
        await expectDestination(page, shown);
        await returnToHomeTabs(page);
      }
  });
}

test('a tapped notification opens its screen, also when the tap starts the application', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The home tabs come after a screen's top tabs.
  const openTab = page.getByRole('tab', { selected: true }).last();
  await openSignedIn();
  await expect(openTab).toContainText('Library');

  await tapPush(page, service, { kind: 'SessionStarted' });
  await expect(openTab).toContainText('Sessions');
  await tapPush(page, service, { kind: 'MasterReady' });
  await expect(openTab).toContainText('Library');
  await expect(page).toHaveURL(/refreshTimestamp=\d+/);

  const restart = page.waitForEvent('load');
  await tapPush(page, service, { kind: 'ReleaseRejected', startsApp: true });
  await restart;
  await expect(openTab).toContainText('Releases');

  // A session with an address of its own opens in a new window, while the application stays on
  // Releases, as the last check of the tab shows.
  const outside = page.waitForEvent('popup');
  await tapPush(page, service, {
    kind: 'SessionStarted',
    payload: { sessionUrl: `${service.url}/hc/en-us/` },
  });
  await expect((await outside).getByRole('heading', { name: 'Help centre' })).toBeVisible();

  // An unknown kind must leave a warning and nothing else. The log is awaited first, so that the
  // tab and the crash reports are looked at after the push was handled.
  await tapPush(page, service, { kind: 'Foo' });
  await expect
    .poll(() => service.control.logs({ message: 'Unknown push notification data kind' }))
    .toMatchObject([{ level: 'WARN', eventId: 40031, error: { message: '"Foo"' } }]);
  await expect(openTab).toContainText('Releases');
  expect(service.control.crashReports()).toEqual([]);
  // Signed in here is Alex alone, so a push reaches one device for Alex and none for Robin.
  expect([Alex, Robin].map((userId) => service.control.sendPush({ userId }))).toEqual([1, 0]);
});

test('what a notification opens is not left behind the full player', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 2);
  await openFullPlayer(page);
  await tapPush(page, service, { kind: 'SessionStarted' });
  // A count of zero asks that the player is gone from the page, not merely covered or hidden.
  await expect(fullPlayer(page)).toHaveCount(0);
  await expect(page.getByRole('tab', { selected: true })).toContainText('Sessions');
});

test('a banner goes by itself once it could be seen, and at once with its member', async ({
  page,
  service,
  openSignedIn,
}) => {
  const banner = page.getByTestId('push-notification');
  async function arrive() {
    service.control.sendPush({ userId: Alex, body: 'The bridge works now' });
    await expect(banner).toBeVisible();
  }
  const hideTab = (value: boolean) =>
    page.evaluate((isHidden) => {
      // The property must stay configurable, or the second call, with another value, would throw.
      // Setting it tells nobody, hence the event sent by hand.
      Object.defineProperty(document, 'hidden', { value: isHidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, value);
  // Installed before the application opens, so that the banner's timer runs on this clock.
  await page.clock.install();
  await openSignedIn('/account/settings');
  // A push sent before the device is registered would reach nobody, and no banner would come.
  await expect.poll(() => service.control.pushDevices({ userId: Alex })).toBe(1);

  await hideTab(true);
  await arrive();
  // Twenty seconds in a hidden tab must not count: the banner is still there afterwards, and goes
  // only after eight more in a visible one.
  await page.clock.fastForward(20_000);
  await hideTab(false);
  await expect(banner).toBeVisible();
  await page.clock.fastForward(8000);
  await expect(banner).toHaveCount(0);

  // In a hidden tab no time takes it away.
  await hideTab(true);
  await arrive();
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();
  await expect(banner).toHaveCount(0);
});
