import type { TestService } from '../../service/src/testing';
import { mailedLink } from '../settings/steps';
import { expectTitle } from '../support/steps';
import { test } from '../support/test';
import { expectDestination, returnToHomeTabs, Shown, type Destination } from './destinations';
import { divertHistory, receiveLink } from './receiveLink';

const Redirect = '/open-mobile-app-or-redirect-to-store';

const Links: [path: string, shown: Destination][] = [
  ['/library', Shown.Library],
  ['/library/folder/demos', Shown.Folder],
  ['/library/album/first-light', Shown.Album],
  ['/messages', Shown.Messenger],
  ['/messages/to', Shown.NewMessage],
  ['/messages/demo-band', Shown.Band],
  ['/messages/acceptInvitation?userId=dan-ito', ['Dan Ito', 'Connection request accepted']],
  ['/projects', Shown.Messenger],
  ['/projects/demo-band', Shown.Band],
  ['/sessions', Shown.Sessions],
  ['/account/settings/delete-account', ['Settings', /^Delete$/]],
  [Redirect, Shown.Library],
  [`${Redirect}?tab=messages`, Shown.Messenger],
  [`${Redirect}?tab=sessions`, Shown.Sessions],
  [`${Redirect}?tab=releases`, Shown.Releases],
  [`${Redirect}?tab=releases&screen=trends`, Shown.Trends],
  [`${Redirect}?tab=releases&screen=my-releases`, Shown.Releases],
  [`${Redirect}?tab=releases&screen=earnings`, Shown.Earnings],
];

const addressOf = async (path: string, service: TestService) =>
  path.endsWith('delete-account') ? path + new URL(await mailedLink(service)).search : path;

for (const [path, shown] of Links) {
  test(`${path} starts the application on its screen`, async ({ page, service, openSignedIn }) => {
    await openSignedIn(await addressOf(path, service));
    await expectDestination(page, shown);
    await page.reload();
    await expectTitle(page, shown[0]);
    await returnToHomeTabs(page);
  });

  test(`${path} leads the running application to its screen`, async ({ page, service, openSignedIn }) => {
    const [elsewhere, shownThere] =
      shown[0] === 'Sessions' ? ['/library', Shown.Library] : ['/sessions', Shown.Sessions];
    await page.addInitScript(divertHistory);
    await openSignedIn(elsewhere);
    await expectDestination(page, shownThere);
    await receiveLink(page, await addressOf(path, service));
    await expectDestination(page, shown);
    await returnToHomeTabs(page);
  });
}

test('unknown and malformed links open the library', async ({ page, openSignedIn }) => {
  await openSignedIn();
  for (const [path, shown] of [
    ['/no/such/place', Shown.Library],
    ['/library/folder/%E0%A4%A', Shown.Library],
    ['/library/folder/demos?folderId=a&folderId=b&screen=x', Shown.Folder],
  ] as const) {
    await page.goto(path);
    await expectDestination(page, shown);
  }
});
