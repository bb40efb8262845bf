/*
 * Posts awkward texts and odd attachments through the service and looks at what the chat makes of
 * them. One test repeats pieces of markup to great length and checks that the page goes on and
 * keeps its width. The other checks which addresses become links and which of them open a new
 * page.
 */
import { expect, test } from '../../support/test';
import { messageList, pathOf, row, WithAnn } from './conversation';

test('hostile texts are shown as text, inside the screen', async ({ page, service, openSignedIn }) => {
  await openSignedIn(pathOf(WithAnn));
  const texts = ['*', '> ', '- ', '[', 'w', '- a\n', 'مرحبا ', '<img src=x onerror=alert(1)>'];

  for (const [index, piece] of texts.entries()) {
    // Repeating first and cutting afterwards gives 5000 characters whatever the length of the
    // piece: four characters become 20000 and are cut back.
    service.control.postMessage({ ...WithAnn, text: piece.repeat(5000).slice(0, 5000) });
    // A plain message after each strange one shows that the list still renders and follows new
    // messages.
    service.control.postMessage({ ...WithAnn, text: `Still here ${index}` });
    await expect(row(page, `Still here ${index}`)).toBeInViewport();
    const box = await messageList(page).getByTestId('message-content').nth(1).boundingBox();
    expect(box!.x + box!.width).toBeLessThan(page.viewportSize()!.width);
  }
  await expect(page.locator('img[src=x]')).toHaveCount(0);
});

test('only web addresses open, and unknown attachments are passed over', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  const help = `${service.url}/hc/en-us/`;
  const attachments = [
    { type: 'Hologram', title: 'From the future' },
    { type: 'TavroAudio', title: 'Without an asset' },
    { type: 'TavroSession', sessionUrl: 'javascript:alert(1)' },
    { title: 'Free plug-ins', title_link: help, og_scrape_url: 'intent://install' },
  ];
  service.control.postMessage({ ...WithAnn, text: `[Tap](tavro://library) or [read](${help})`, attachments });
  await openSignedIn(pathOf(WithAnn));

  const message = row(page, 'Tap or read');
  await expect(message.getByRole('link')).toHaveText(['read', /^Free plug-ins/]);
  await expect(message).not.toContainText(/From the future|Without an asset/);
  // These two presses must open nothing. A page they opened would be counted at the end, where two
  // pages are expected: the chat and the help page.
  await message.getByRole('button', { name: 'Join Session' }).click();
  await message.getByText('Free plug-ins').click();

  // Listening starts before the click, or the event could pass unnoticed.
  const opened = context.waitForEvent('page');
  await message.getByRole('link', { name: 'read' }).click();
  await expect(await opened).toHaveURL(help);
  expect(context.pages()).toHaveLength(2);
});
