/*
 * Tests what the application tells the outside about itself: logs, crash reports, analytics and
 * request headers. Each test provokes such messages in the page, mostly with crash and tapPush,
 * and then reads from service.control what arrived. Most of these checks poll, because the
 * messages come some time after their cause. Where a test shows that something was not sent, it
 * first waits for another message that was.
 */
import { outwait } from '../support/outwait';
import { Alex, expect, test } from '../support/test';
import { crash, tapPush } from './support';

test('no secret reaches the logs, the crash reports, analytics or a header', async ({
  page,
  service,
  openSignedIn,
  pageErrors,
}) => {
  const { control } = service;
  // The crash further down must not happen before the crash client has started its session, so the
  // wait for that request begins before the page opens.
  const crashClientStarted = page.waitForRequest(/crashes\/sessions/);
  await openSignedIn('/library?token=HUSH-link&keep=me');
  await expect(page.getByText('Track 02')).toBeVisible();
  await crashClientStarted;

  // This request leaves a breadcrumb with a signed address, which the crash report must carry
  // without its query. Every planted secret contains HUSH, so that one search at the end finds
  // them all.
  await page.evaluate(() => fetch('/take.wav?expires=1&signature=HUSH-signed'));
  await crash(page, pageErrors, 'Refused Bearer HUSH-bearer');
  const payload = { projectId: 'p1', privateToken: 'HUSH-push' };
  await tapPush(page, service, { kind: 'ProjectMemberInvited', payload });

  // Each way out was really taken, and carried all but the secret.
  await expect
    .poll(() => control.logs({ message: 'Received push notification' }))
    .toMatchObject([
      {
        url: 'tavro://home/library?token=***&keep=me',
        extraInfosRaw: expect.stringContaining('{"projectId":"p1","privateToken":"***"}'),
        userInfos: { os: { name: 'Android' }, device: { type: 'phone' } },
      },
    ]);
  await expect
    .poll(() => control.crashReports()[0])
    .toMatchObject({
      unhandled: true,
      context: 'Library',
      exceptions: [{ message: 'Refused Bearer ***' }],
      metaData: { app: { versionUpdateGroupLink: 'None, using embedded bundle' } },
    });
  expect(JSON.stringify(control.crashReports()[0]?.breadcrumbs)).toContain('/take.wav?***');
  await expect
    .poll(() => control.analytics({ event: 'Deep Link Opened' }), { timeout: 15_000 })
    .toMatchObject([
      { properties: { url: `${service.url}/library?token=***&keep=me`, device_kind: 'phone' } },
    ]);

  // The one place where an invitation's token belongs.
  for (const request of control.requests({ name: 'acceptProjectEmailInvitation' })) delete request.variables;
  // Returning undefined drops the key from the text. The authorization header is left out because
  // the access token has its place there.
  const everything = JSON.stringify(control.received(), (key, value: unknown) =>
    key === 'authorization' ? undefined : value,
  );
  // Read from the requests themselves, since the text above no longer holds this header.
  const accessToken = control.requests({}).find(({ headers }) => headers.authorization)
    ?.headers.authorization;
  // Up to 80 characters before a find are matched with it, so that a failure shows where the
  // secret got out. Without a find, match gives null.
  expect(everything.match(/.{0,80}HUSH.{0,20}/g)).toBeNull();
  // Of a token 'a.b.c' only 'c' is searched for, so it is found even where the parts before it
  // were cut off or masked.
  expect(everything).not.toContain(accessToken!.split('.')[2]);
});

test('a local build keeps its logs and crashes to itself', async ({
  page,
  service,
  openSignedIn,
  pageErrors,
}) => {
  await page.clock.install();
  service.control.configure({ build: { isLocalBuild: true } });
  await openSignedIn();
  await crash(page, pageErrors, 'A local crash');
  // The line is printed during the tap, so the wait for it has to be set up before.
  const printed = page.waitForEvent('console', (line) =>
    line.text().startsWith('Received push notification'),
  );
  await tapPush(page, service, { kind: 'SessionStarted' });
  await printed;
  await expect(page.getByRole('tab', { selected: true })).toContainText('Sessions');

  // Analytics still go out from a local build. Once this event has arrived, the empty list below
  // is no longer just a look taken too early.
  await outwait(page, () =>
    expect(service.control.analytics({ event: 'Application Opened' })).toHaveLength(1),
  );
  expect(service.control.requests({}).filter(({ name }) => /^(logs|crash)/.test(name))).toEqual([]);
});

test('after logging in, events, records, reports and pushes all belong to the user', async ({
  page,
  service,
  pageErrors,
}) => {
  const { control } = service;
  await page.goto('/');
  const signInPage = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).click();
  await (await signInPage).getByRole('button', { name: 'Continue as Alex Rivers' }).click();
  await expect(page.getByText('Track 02')).toBeVisible();

  await expect
    .poll(() => control.analytics({ event: 'Logged In - Front End' }), { timeout: 15_000 })
    .toMatchObject([{ userId: Alex, properties: { application_name: 'Account', platform: 'Mobile' } }]);
  // The anonymous id of the event has to be the client id in the header of the library's request,
  // or the backend's events could not be joined with those of the application.
  const [loggedIn] = control.analytics({ event: 'Logged In - Front End' });
  const header = control.requests({ name: 'myLibrary' })[0]?.headers['x-tavro-analytics'];
  expect(JSON.parse(String(header))).toMatchObject({
    providerContexts: [{ clientId: loggedIn!.anonymousId }],
  });

  await tapPush(page, service, { kind: 'MasterReady' });
  await expect
    .poll(() => control.logs({ message: 'Received push notification' }))
    .toMatchObject([{ userId: Alex }]);
  await crash(page, pageErrors, 'A crash');
  await expect.poll(() => control.crashReports()).toMatchObject([{ user: { id: Alex } }]);
});

test("the browser's notice of a postponed layout is no crash", async ({
  page,
  service,
  openSignedIn,
  pageErrors,
}) => {
  // Runs inside the page, so it can use nothing from the test around it.
  const notice = () =>
    dispatchEvent(
      new ErrorEvent('error', { message: 'ResizeObserver loop completed with undelivered notifications.' }),
    );
  const crashClientStarted = page.waitForRequest(/crashes\/sessions/);
  await openSignedIn();
  // Sent once while the crash client may still be starting and once after it has, so that both
  // stages have to ignore it.
  await page.evaluate(notice);
  await crashClientStarted;
  await page.evaluate(notice);
  // A real crash follows as a marker: when it has arrived and is the only report, the notices
  // before it were dropped and are not merely late.
  await crash(page, pageErrors, 'A crash');

  const messages = () => JSON.stringify(service.control.crashReports().map(({ exceptions }) => exceptions));
  await expect.poll(messages).toContain('A crash');
  expect(service.control.crashReports()).toHaveLength(1);
});
