/*
 * Shared steps for finding people, writing to them and controlling when the page hears an answer.
 * The locators work by accessible names, and the pick helpers build on them, waiting for the
 * search to settle before they press. `holdAnswers` has to be set up before the action whose
 * answer it should keep.
 */
import type { Locator, Page } from '@playwright/test';
import type { TestService } from '../../../service/src/testing';
import { pressTwice as pressInOneFrame, shownText } from '../../support/steps';

export const NewMessage = '/messages/to?allowInvitePhoneContacts=true';

/**
 * `exact` matters for strings only; a regular expression matches by its own rules.
 */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
export const pressTwice = (area: Page | Locator, name: string | RegExp) =>
  pressInOneFrame(area.getByRole('button', { name, exact: true }));
export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
/**
 * Matches both wordings of the placeholder, "Type user names" and "Type names or emails".
 */
export const toLine = (page: Page) => field(page, /^Type /);
export const composer = (page: Page) => field(page, /^(Message |Send a message)/);
export const chips = (page: Page) => page.getByRole('button', { name: /^Remove \w+ \w+$/ });

/**
 * The name is also the start of the button to press: "Ann" waits for the search with "query":"Ann"
 * and then presses the button that begins with Ann.
 */
export async function pickContact(page: Page, name: string) {
  // The whole list gives way to the matches, and a press at that moment would be lost.
  const matches = page.waitForResponse(
    (response) => !!response.request().postData()?.includes(`"query":"${name}"`),
  );
  await toLine(page).fill(name);
  await matches;
  await press(page, new RegExp(`^${name}`));
}

/**
 * The network is browsed only after the contacts have come up empty, and the double press must
 * still pick the person once.
 */
export async function pickStranger(page: Page, name: string) {
  await toLine(page).fill(name);
  await shownText(page, `No contacts found for "${name}"`).waitFor();
  await press(page, /^Browse TAVRO Network/);
  await pressTwice(page, new RegExp(`^${name}`));
}

export const textsIn = (service: TestService, channelId: string) =>
  service.control.chatMessages({ channelId }).map(({ text }) => text);

export const openChannelId = (page: Page) => new URL(page.url()).pathname.split('/').at(-1)!;

/** The service does its work at once, and the page hears of it only after `release`. Later calls pass. */
export async function holdAnswers(page: Page, name: string) {
  const [held, released] = [withResolvers(), withResolvers()];
  const deliveries: Promise<void>[] = [];
  let isHolding = true;
  // Calls with another operation name go on to the next handler. For a matching one the service's
  // answer is fetched, but its delivery is queued until the release.
  await page.route('**/core-bff-v2/**', async (route) => {
    if (!isHolding || !route.request().postData()?.includes(`"operationName":"${name}"`))
      return route.fallback();
    const response = await route.fetch();
    held.resolve();
    deliveries.push(released.promise.then(() => route.fulfill({ response })));
  });
  async function release() {
    // The flag falls first, so calls made during the release are not held. Waiting for the
    // deliveries ensures that each kept answer has been handed over.
    isHolding = false;
    released.resolve();
    await Promise.all(deliveries);
    // The page takes its answers in order.
    await page.evaluate(() => fetch(location.href).then(() => {}));
  }
  return { isHeld: held.promise, release };
}

/**
 * A promise runs its executor at once, so `resolve` is assigned before it is returned.
 */
function withResolvers() {
  let resolve!: () => void;
  return { promise: new Promise<void>((settle) => (resolve = settle)), resolve };
}
