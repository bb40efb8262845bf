import { DemoBand, pathOf, reach } from '../messages/chat/conversation';
import { row as channelRow } from '../messages/messenger/messenger';
import { expectSilence, expectToHear } from '../support/ear';
import { installProbe } from '../support/probe';
import { button, tab } from '../support/steps';
import { expect, Robin, test } from '../support/test';
import { installMediaKeys } from './player';

const Morning = 40;

test('a video and the main player give way to each other', async ({ page, openSignedIn }) => {
  const pressMediaKey = await installMediaKeys(page);
  const video = page.locator('video');
  await openSignedIn(pathOf(DemoBand));
  await reach(page, /\d comments/);
  await button(page.getByTestId('audio-card'), /^Play/).click();
  await expectToHear(page, Morning);

  await (await reach(page, /^Video/)).click();
  await expect(video).toHaveJSProperty('paused', false);
  // Or its end would stop it. Muted, it leaves the ear to the track.
  await video.evaluate((element: HTMLVideoElement) => Object.assign(element, { loop: true, muted: true }));
  await expectSilence(page);

  await pressMediaKey('play');
  await expectToHear(page, Morning);
  await expect(video).toHaveJSProperty('paused', true);
  await video.evaluate((element: HTMLVideoElement) => element.play());
  await expectSilence(page);
});

test('the demonstration, which plays on behind other tabs, gives way to a track in a chat', async ({
  page,
  service,
  openSignedIn,
}) => {
  const probe = await installProbe(page);
  service.control.setChannelRole({ ...DemoBand, userId: Robin, role: 'member' });
  await openSignedIn('/channels', Robin);
  await expect(channelRow(page, 'Demo Band')).toBeVisible();
  await tab(page, 'Library').click();
  await expect.poll(async () => (await probe.held()).megabytes).toBeGreaterThan(20);
  await button(page, 'Play').click();

  await tab(page, 'Messages').click();
  await channelRow(page, 'Demo Band').click();
  await reach(page, /\d comments/);
  await expect.poll(probe.audibleDecibels).toHaveLength(1);
  await button(page.getByTestId('audio-card'), /^Play/).click();
  await expectToHear(page, Morning);
});
