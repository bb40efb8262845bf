/*
 * Runs one scene through four kinds of outage and expects an open thread, and the channel beneath
 * it, to catch up with the service. Each entry of Outages breaks the line in its own way and calls
 * the given change at the moment when the page can't simply hear of it. The test prepares the same
 * messages in both places, hands over the same edit, deletion and new message, and compares the
 * rows afterwards.
 */
import type { BrowserContext } from '@playwright/test';
import type { TestService } from '../../../service/src/testing';
import { outwait } from '../../support/outwait';
import { expect, test } from '../../support/test';
import { choose, field, pathOf, rows, WithAnn } from './conversation';

type Scene = { service: TestService; context: BrowserContext };
type Change = (control: TestService['control']) => void;

const Outages: Record<string, (scene: Scene, change: Change) => Promise<void> | void> = {
  'a cut socket'({ service: { control } }, change) {
    control.dropSockets();
    change(control);
  },
  'a silent socket'({ service: { control } }, change) {
    control.silenceChatSockets();
    change(control);
  },
  async 'a time offline'({ service: { control }, context }, change) {
    await context.setOffline(true);
    // Cuts the sockets that are already open as well, so that nothing of the change comes through
    // them.
    control.dropSockets();
    await expect(
      context.pages()[0]!.getByText('Looks like you’re offline').filter({ visible: true }),
    ).toBeVisible();
    change(control);
    await context.setOffline(false);
  },
  async 'a restart of the service'({ service }, change) {
    // The control is read from the service after the restart, not taken out beforehand as in the
    // other entries.
    await service.restart();
    change(service.control);
  },
};

for (const [name, outage] of Object.entries(Outages))
  test(`after ${name}, thread and channel show what the service holds`, async ({
    page,
    context,
    service,
    openSignedIn,
  }) => {
    const parent = service.control.postMessage({ ...WithAnn, text: 'Take 1' });
    // Writes each take twice, once in the channel and once in the thread. The parent's id is
    // appended for the replies, so 'Take 2' exists under two different ids.
    for (const parent_id of [undefined, parent.id])
      for (const text of ['Take 2', 'Take 3'])
        service.control.postMessage({ ...WithAnn, id: `${text}${parent_id ?? ''}`, text, parent_id });
    await page.clock.install();
    await openSignedIn(pathOf(WithAnn));
    await choose(page, 'Take 1', 'Reply in thread');
    await expect(rows(page)).toHaveCount(2);
    await field(page).fill('Half a thought');

    await outage({ service, context }, (control) => {
      for (const parent_id of [undefined, parent.id]) {
        control.changeMessage({ id: `Take 2${parent_id ?? ''}`, text: 'Take 2, edited' });
        control.deleteMessage({ id: `Take 3${parent_id ?? ''}` });
        control.postMessage({ ...WithAnn, text: 'Take 4', parent_id });
      }
    });

    const takes = rows(page).getByText(/^Take/);
    // Newest first: 'Take 3' is deleted, 'Take 2' edited and 'Take 4' added. The parent is not
    // among the thread's rows.
    await outwait(page, async () =>
      expect(await takes.allTextContents()).toEqual(['Take 4', 'Take 2, edited']),
    );
    await expect(field(page)).toHaveValue('Half a thought');
    // Not the header's button: a notification of what was missed may lie over it.
    await page.goBack();
    // The channel was covered during the outage and must have caught up too. Here 'Take 1' is a
    // row of its own, and the oldest.
    await expect(takes).toHaveText(['Take 4', 'Take 2, edited', 'Take 1']);
  });
