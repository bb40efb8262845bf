/*
 * Checks how sessions start and how their rooms are listed, using a service that can be told to
 * fail or to answer with given data. The page shows what the user gets, and the requests recorded
 * by the service show how often it was really asked.
 */
import { refresh } from '../../library/browse';
import { button, pressTwice, shownText, toast } from '../../support/steps';
import { expect, Robin, test } from '../../support/test';

test('a first session starts after a failure, and its room is listed after a refresh', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/sessions', Robin);
  await expect(shownText(page, 'No rooms set up')).toBeVisible();
  // This answer arrives, but without an address. It is used up by the next press, so the double
  // press after it succeeds.
  service.control.fail({ name: 'sessionUrl', data: { sessionUrl: null } });
  await button(page, 'Start a new Session').click();
  await expect(toast(page, 'An error occurred when initiating your session.')).toBeVisible();

  // The wait for the popup begins before the press, because a window that opens earlier would be
  // missed.
  const room = page.waitForEvent('popup');
  await pressTwice(button(page, 'Start a new Session'));
  await expect((await room).getByRole('heading')).toHaveText('Session with Robin Hale');
  // One request belongs to the failure and one to the double press, so the second of the two quick
  // presses asked for nothing.
  expect(service.control.requests({ name: 'sessionUrl' })).toHaveLength(2);

  service.control.fail({ name: 'sessionsReservations', error: 'Broken' });
  await refresh(page);
  await button(page, 'Retry').click();
  await expect(shownText(page, 'Session with Robin Hale')).toBeVisible();
});

test('rooms with bad addresses are listed, and open nothing', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  // The ids are 0, 1 and 2, and the script address comes last, which is why the last row is
  // pressed below. If it ran, it would set the title to "run".
  const data = ['no address', 'https://example.com?a=/b', 'javascript:document.title="run"'].map(
    (url, id) => ({
      __typename: 'Reservation',
      id,
      roomName: '',
      description: '',
      url,
    }),
  );
  service.control.fail({
    name: 'sessionsReservations',
    data: { sessionsReservations: { __typename: 'Reservations', data } },
  });
  await openSignedIn('/sessions');
  await expect(button(page, 'No description No url')).toHaveCount(3);
  await button(page, 'No description No url').last().click();
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  expect(context.pages()).toHaveLength(1);
  await expect(page).not.toHaveTitle('run');
});

test("two quick presses in a channel's header start one session", async ({ page, service, openSignedIn }) => {
  await openSignedIn('/messages/alex-ben');
  const room = page.waitForEvent('popup');
  await pressTwice(button(page, 'Start a session'));
  await expect((await room).getByRole('heading')).toHaveText('Session room');
  await expect(button(page, 'Join Session')).toHaveCount(1);
  expect(service.control.requests({ name: 'CreateSessionUrl' })).toHaveLength(1);
});
