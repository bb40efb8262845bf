import { field, row as message, send } from './messages/chat/conversation';
import { openTrack } from './messages/chat/writing';
import { homeTab, pressInWizard, releaseRow, topTab, wizard } from './distribution/steps';
import { continueAs } from './identity/signIn';
import { row } from './library/actions';
import { goBack } from './library/browse';
import { format, seekTo } from './mastering/steps';
import { row as channelRow } from './messages/messenger/messenger';
import { pickStranger } from './messages/network/people';
import { shownPosition } from './player/player';
import { closeEditor, openProject, track } from './studio/editor';
import { expectSilence, expectToHear } from './support/ear';
import { expectNoLeftovers, storedFiles } from './support/leftovers';
import { button, closeToasts, entry, expectTitle, shownText } from './support/steps';
import { Alex, expect, Robin, test } from './support/test';
import { aWavFile, UploadedTrackNumber } from './support/transfers';

const Song = 'Paper Boats';
const Channel = 'Debut Single';
const Comment = 'This is where it lifts off';
const WhileTheServiceWorks = { timeout: 60_000 };

test('a new member takes a song from the upload to the stores, and leaves nothing on the device', async ({
  page,
  service,
  openSecondDevice,
}) => {
  test.setTimeout(300_000);
  const { control } = service;
  const master = row(page, Song).filter({ hasText: 'MP3' });
  async function chooseForMaster(text: string) {
    await button(master, `More actions for ${Song}`).click();
    await entry(page, text).click();
  }
  control.configure({ pace: 0.05 });

  await test.step('Robin signs up and uploads a track', async () => {
    await page.goto('/');
    await continueAs(page, 'Robin Hale', 'Sign up');
    control.holdProcessing({ step: 'Preview' });
    const picker = page.waitForEvent('filechooser');
    await button(page, 'Upload your own track').click();
    await (await picker).setFiles(aWavFile(service, `${Song}.wav`));
  });

  await test.step('masters it, as its preview opens by itself', async () => {
    await expect(page.getByRole('heading', { name: 'Preparing master preview' })).toBeVisible(
      WhileTheServiceWorks,
    );
    control.releaseProcessing();
    await button(page, 'Create master').click(WhileTheServiceWorks);
    await format(page, 'MP3').click();
    await button(page, 'Continue').click();
    await expect(master).toBeVisible(WhileTheServiceWorks);
    await closeToasts(page);
  });

  await test.step('opens a channel and invites Alex', async () => {
    await homeTab(page, 'Messages').click();
    await button(page, 'New conversation').click();
    await button(page, 'Channel').click();
    await page.getByPlaceholder('Channel name').fill(Channel);
    await button(page, 'Save').click();
    await expectTitle(page, 'Invite people');
    await pickStranger(page, 'Alex');
    await button(page, 'Send').click();
    await expectTitle(page, Channel);
    await closeToasts(page);
    await goBack(page);
  });

  await test.step('sends the master there', async () => {
    await homeTab(page, 'Library').click();
    await chooseForMaster('Send to a channel');
    await button(page, Channel).click();
    await page.getByLabel('Optional comment').fill('Fresh from mastering');
    await button(page, 'Send').click();
    await expect(message(page, 'Fresh from mastering')).toContainText(Song);
  });

  await test.step('Alex joins in another browser and comments at a moment of the track', async () => {
    const [invitation] = control.mails({ to: 'alex-rivers@example.com' });
    const alex = await openSecondDevice(invitation!.link!.url, Alex);
    await expect(shownText(alex, 'You joined this channel')).toBeVisible();
    await openTrack(alex, Song);
    await seekTo(alex, 0.3);
    await expect(alex.getByRole('checkbox', { name: /^Comment at 0:03/ })).toBeChecked();
    await send(alex, Comment);
    await expect(field(alex)).toBeEmpty();
    await expect(message(page, Comment)).toBeVisible();
    await alex.close();
  });

  await test.step('Robin plays that comment', async () => {
    await button(page, `Play ${Song} from 0:03`).click();
    await expectToHear(page, UploadedTrackNumber);
    expect(await shownPosition(page)).toBeGreaterThanOrEqual(3);
    await goBack(page);
    await expectSilence(page);
    await goBack(page);
  });

  await test.step('releases the master and sees it go live', async () => {
    control.configure({ pace: 100 });
    await chooseForMaster('Release');
    await expect(wizard(page).getByRole('list', { name: 'Tracks' })).toContainText(Song);
    await pressInWizard(page, 'Continue');
    await wizard(page).getByLabel('Release title').fill(Song);
    for (const name of ['Continue', 'Submit release', 'Done']) await pressInWizard(page, name);
    await homeTab(page, 'Releases').click();
    await expect(releaseRow(page, Song).getByRole('img', { name: 'IN REVIEW' })).toBeVisible();

    control.endReview({ userId: Robin, id: control.releases({ userId: Robin })[0]!.id });
    await page.getByText('Your release is live!').click();
    await expectTitle(page, Song);
    await goBack(page);
    await expect(releaseRow(page, Song).getByRole('img', { name: 'IN REVIEW' })).toBeHidden();
    await button(page, `More actions for ${Song}`).click();
    await expect(entry(page, 'Share on socials')).toBeVisible();
    await page.keyboard.press('Escape');
  });

  await test.step('saves a mix of a studio project', async () => {
    // Only a development build can start one.
    control.addStudioProject({ userId: Robin, name: 'Harbour Sketch', seconds: 2 });
    await homeTab(page, 'Library').click();
    await openProject(page, 'Harbour Sketch');
    await track(page, 'Drums').mute.click();
    await button(page, 'Save').click();
    await expect(button(page, 'Save')).toHaveText('Save');
    await expect(button(page, 'Save')).toBeDisabled();
    await closeEditor(page);
    await openProject(page, 'Harbour Sketch');
    await expect(track(page, 'Drums').mute).toBeChecked();
    expect(await storedFiles(page)).not.toEqual([]);
    await closeEditor(page);
  });

  await test.step('looks at the credits and logs out', async () => {
    await closeToasts(page);
    await button(page, 'Settings').click();
    await button(page, 'Plans & credits').click();
    // The first MP3 master was free.
    await expect(page.getByText("You don't have any Mastering credits")).toBeVisible();
    await goBack(page);
    await button(page, 'Log out').click();
    await expect(button(page, 'Log in')).toBeVisible();
  });

  await test.step('the next member finds nothing of it on the device', async () => {
    const traces = new RegExp([Song, Channel, Comment, 'Harbour Sketch', 'Robin Hale', Robin].join('|'));
    await continueAs(page, 'Ann Sommer');
    // Each list is waited for: one that is still loading shows nothing of anybody.
    await expect(button(page, 'Upload your own track')).toBeVisible();
    await homeTab(page, 'Messages').click();
    await expect(channelRow(page, 'Alex Rivers')).toBeVisible();
    await topTab(page, 'Channels').click();
    await expect(channelRow(page, 'Demo Band')).toBeVisible();
    await homeTab(page, 'Releases').click();
    await expect(button(page, 'Start a release')).toBeVisible();
    await expect(page.locator('body')).not.toContainText(traces);
    await expectNoLeftovers(page, traces);
    expect(control.pushDevices({ userId: Robin })).toBe(0);
    expect(control.crashReports()).toEqual([]);
  });
});
