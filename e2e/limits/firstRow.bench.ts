import { rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { compare } from '../support/bench';
import { timeToFirstRow, watchFirstRow } from '../support/firstRow';
import { expect, test } from '../support/test';

type Call = { url: string; method: string; body?: string; headers: { authorization?: string } };

const BarePage = join(import.meta.dirname, '../../dist/bare.html');
/** The round trip of a good mobile connection. */
const MobileLatencyMs = 50;

/** What the application waits for before it can ask for more: the update check, then the flags, then the rest. */
const roundOf = ({ url, body }: Call) =>
  url.includes('/updates/') ? 0 : /"(FeatureFlags|CurrentUser)"/.test(body ?? '') ? 1 : 2;

function writeBarePage(calls: Call[]) {
  const rounds = [0, 1, 2].map((round) => calls.filter((call) => roundOf(call) === round));
  writeFileSync(
    BarePage,
    `<body><script type="module">
      for (const round of ${JSON.stringify(rounds)}) await Promise.all(round.map(async (call) => (await fetch(call.url, call)).text()));
      document.body.innerHTML = '<p data-testid="library-row">row</p>';
    </script>`,
  );
}

test.afterEach(() => rmSync(BarePage, { force: true }));

test('from opening the page signed in to the first library row', async ({ page, context, openSignedIn }) => {
  const calls: Call[] = [];
  page.on('request', (request) => {
    if (!/core-bff|\/updates\//.test(request.url())) return;
    const headers = { authorization: request.headers().authorization };
    calls.push({
      url: request.url(),
      method: request.method(),
      body: request.postData() ?? undefined,
      headers,
    });
  });
  await watchFirstRow(page);
  await openSignedIn();
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  writeBarePage(calls);

  async function open(path: string) {
    await page.goto('about:blank');
    return timeToFirstRow(page, () => page.goto(path, { waitUntil: 'commit' }));
  }
  const measure = (network: string) =>
    compare(
      `First library row, ${network}`,
      () => open('/'),
      () => open('/bare.html'),
      15,
    );

  // Only printed: the limit is meant for a phone's network.
  await measure('no latency');

  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: MobileLatencyMs,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
  // The same build gives 1.5 on one machine and 2 on another: only what is plainly worse fails.
  expect((await measure(`${MobileLatencyMs} ms round trips`)).ratio).toBeLessThanOrEqual(2.5);
});
