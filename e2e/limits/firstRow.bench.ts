import { compare } from '../support/bench';
import { expect, test } from '../support/test';

test('from opening the page signed in to the first library row', async ({ page, service, openSignedIn }) => {
  const calls: { url: string; body: string; authorization: string }[] = [];
  const note = page.on('request', (request) => {
    const { authorization = '' } = request.headers();
    if (request.url().includes('core-bff'))
      calls.push({ url: request.url(), body: request.postData()!, authorization });
  });
  await openSignedIn();
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  note.removeAllListeners('request');

  const time = async (path: string) => {
    await page.goto(path, { waitUntil: 'commit' });
    const moment = await page.waitForFunction(
      () => document.querySelector('[data-testid="library-row"]') && performance.now(),
    );
    return (await moment.jsonValue()) as number;
  };
  const barePage = `<script type="module">
    for (const { url, body, authorization } of ${JSON.stringify(calls)}) await (await fetch(url, { method: 'POST', body, headers: { authorization } })).json();
    document.body.innerHTML = '<p data-testid="library-row">row</p>';
  </script>`;
  await page.route(`${service.url}/bare`, (route) =>
    route.fulfill({ contentType: 'text/html', body: barePage }),
  );
  await compare(
    'First library row',
    () => time('/'),
    () => time('/bare'),
  );
});
