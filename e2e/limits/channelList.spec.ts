import { expectFirstRows, row, rows } from '../messages/messenger/messenger';
import { watchRedraws } from '../support/redraws';
import { Alex, expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

test('500 channels keep few rows in the page, and a message redraws its own row only', async ({
  page,
  service,
  openSignedIn,
}) => {
  test.slow();
  service.control.addChannels({ count: 500 });
  const redrawnBy = await watchRedraws(page);
  await openSignedIn('/channels');
  await expectFirstRows(page, ['Channel 500']);
  await expect(page.getByText('RECOMMENDATIONS')).toBeHidden();

  const redraws = await redrawnBy(async () => {
    const { members } = service.control.chatChannel({ channelId: 'project-495' });
    const userId = members.find((member) => member.user_id !== Alex)!.user_id;
    service.control.postMessage({ channelId: 'project-495', userId, text: 'New mix' });
    await expectFirstRows(page, ['Channel 495', 'Channel 500']);
  });
  const redrawn = new Set(
    redraws.filter(({ testIds }) => testIds.includes('channel-row')).map(({ rowText }) => rowText),
  );
  expect([...redrawn]).toContainEqual(expect.stringContaining('New mix'));
  expectWithinLimit('channelRowsRedrawnByArrival', redrawn.size);

  const mostRows = await rows(page)
    .first()
    .evaluate(async (first) => {
      let scroller = first;
      while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement!;
      let most = 0;
      while (!scroller.textContent.includes('RECOMMENDATIONS')) {
        scroller.scrollTop = scroller.scrollHeight;
        await new Promise(requestAnimationFrame);
        most = Math.max(most, scroller.querySelectorAll('[data-testid="channel-row"]').length);
      }
      scroller.scrollTop = scroller.scrollHeight;
      return most;
    });
  await expect(row(page, 'Label News')).toBeVisible();
  expectWithinLimit('rowsInPageOf500Channels', mostRows);
});
