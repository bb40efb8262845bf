/*
 * Tests the menu and the menu header of a release against a mocked service. `openMenu` runs the
 * hook, opens the menu and reads its entries from the action sheet's store, so no sheet has to be
 * drawn. The confirmation and the toasts are read from their stores too. The ids in the tables
 * name releases that the service holds.
 */
import { act, render, renderHookAsync, screen } from '@testing-library/react-native';
import { bottomActionSheetStore, confirmBottomSheetStore, type PlainActionItem } from '#/designsystem';
import { notificationStore } from '#/designsystem/toasts/notificationStore';
import { getUserSignal } from '#/foundation/store';
import { share } from '#/platform/share';
import { connectToService } from '#/testing/renderWithService';
import type { MyReleasesListItemFragment as Release } from '../releaseList/releaseList.generated';
import { ReleaseListItemMenuHeader } from './header/ReleaseListItemMenuHeader';
import { useReleaseListItemActionMenu } from './menu/useReleaseListItemActionMenu';

/**
 * `change` adjusts the release before the menu is opened with it, for a state that the service's
 * releases don't offer.
 */
async function openMenu(id: string, change = (release: Release) => release) {
  const service = connectToService();
  const release = change(service.control.releases().find((each) => each.id === id) as Release);
  const { result } = await renderHookAsync(useReleaseListItemActionMenu, { wrapper: service.wrapper });
  result.current.displayActionSheetForItem(release);
  // The first entry is left out; the plain actions follow it.
  const options = bottomActionSheetStore.getState().data!.slice(1) as PlainActionItem[];
  // The asynchronous `act` waits for the handler's promise, so its effects are in place when the
  // test goes on. A text that is not in the menu throws here.
  const press = (text: string) => act(async () => options.find((option) => option.text === text)!.onPress!());
  return { ...service, release, options, press };
}

/**
 * A `Map` keeps the order of insertion, so the last value is the toast added last; with no toast
 * this is `undefined`.
 */
const lastToast = () => [...notificationStore.getState().notificationsMap.values()].at(-1)?.content;
const Promotion = 'Open Promolink, Share on socials, See trends';

// Square brackets mark a call to action and round ones a disabled entry. The whole line is
// compared, so the order of the entries counts as well.
test.each([
  ['rough-draft', 'Delete Release, [Finish Release]'],
  ['paper-lanterns', 'Edit'],
  ['fever-dream', 'Delete Release, [Fix issue]'],
  ['winter-sun', `${Promotion}, Pause, (Edit)`],
  ['golden-hour', `${Promotion}, Pause, Edit`],
  ['neon-rain', `${Promotion}, Pause, (Edit)`],
  ['wildflower', `${Promotion}, Pause, [Fix issue]`],
  ['harbour-lights', 'See trends, Delete Release, Resume, Edit'],
  ['basement-tapes-vol-2', 'Delete Release'],
])('the menu of %s offers %s', async (id, expected) => {
  const { options } = await openMenu(id);
  // Having the `isCTA` key decides first, so a call to action gets square brackets even if it is
  // disabled.
  const look = (option: PlainActionItem) =>
    'isCTA' in option ? `[${option.text}]` : option.isDisabled ? `(${option.text})` : option.text;
  expect(options.map(look).join(', ')).toBe(expected);
});

const Blacklisted = 'UserBlacklistedFromDistribution';

// Each row holds the release, the entry to press, the operation that fails, its problem and the
// toast. The words depend on operation and problem together: the blacklisting has a text of its
// own for `editReleaseLive` but gives the general one for `cancelReleaseReviewV2`. The patterns
// that end in `$` pin the whole text.
test.each([
  [
    'rough-draft',
    'Delete Release',
    'deleteRelease',
    Blacklisted,
    /^We are unable to release with your account/,
  ],
  ['golden-hour', 'Pause', 'pauseReleaseV2', Blacklisted, /^We are unable to pause/],
  ['golden-hour', 'Pause', 'pauseReleaseV2', 'HasPendingDspStates', /^Your release is on its way/],
  ['harbour-lights', 'Resume', 'resumeReleaseV2', 'ResumeDistributionNotAllowed', /^We are unable to resume/],
  ['harbour-lights', 'Resume', 'resumeReleaseV2', Blacklisted, /^We are unable to resume/],
  ['harbour-lights', 'Resume', 'resumeReleaseV2', 'HasPendingDspStates', /^Oops! Something went wrong$/],
  ['golden-hour', 'Edit', 'editReleaseLive', Blacklisted, /^We are unable to edit release/],
  ['paper-lanterns', 'Edit', 'cancelReleaseReviewV2', Blacklisted, /^Oops! Something went wrong$/],
])('on %s, "%s" sends %s and tells of %s', async (id, text, name, problem, words) => {
  const { control, press } = await openMenu(id);
  // Has to be set before the confirmation below, which is what sends the operation.
  control.fail({ name, problem });
  await press(text);
  // Pressing the entry only opens the confirmation; its submit button does the rest. If none was
  // opened, `data` is empty and the test fails here.
  await act(async () => confirmBottomSheetStore.getState().data!.submitButton.onPress());
  expect(lastToast()).toMatch(words);
});

// Without the permission the message ends where the link would stand, and opening the link only
// gives a toast. The spy keeps the real share sheet out of the test.
test('a promo link that may not be shared yet is neither opened nor sent', async () => {
  const shared = jest.spyOn(share, 'text').mockResolvedValue({ action: 'dismissedAction' });
  const { press } = await openMenu('winter-sun', (release) => ({
    ...release,
    permissions: { ...release.permissions, canSharePromolink: false },
  }));
  await press('Share on socials');
  expect(shared).toHaveBeenCalledWith('Winter Sun will be out soon! Pre-save it now: ', getUserSignal());
  await press('Open Promolink');
  expect(lastToast()).toMatch(/^Your promolink URL is being generated/);
});

test('a live release is shared with its link, and a share sheet that fails is told', async () => {
  const shared = jest.spyOn(share, 'text').mockRejectedValue(new Error('No sheet'));
  const { press, release } = await openMenu('golden-hour');
  await press('Share on socials');
  // Looks at the latest call only, so calls that the spy may have kept from another test don't
  // matter.
  expect(shared).toHaveBeenLastCalledWith(
    `Golden Hour is out now—give it a listen! 🎧 ${release.promolink!.url}`,
    getUserSignal(),
  );
  expect(lastToast()).toBe('Oops! Something went wrong');
});

// The first pattern accepts any date of the form "Jan 5, 2030", so the test doesn't hang on the
// service's data.
test.each([
  ['harbour-lights', 'PAUSED', /^Paused on \w{3} \d+, \d{4}$/],
  ['scarborough-fair', 'IN REVIEW', /^Cover songs may take/],
  ['fever-dream', 'ISSUE FOUND', /^We’ve found an issue with this release/],
  ['satellite-heart', 'PAUSED', /^You’ve made changes/],
  ['untitled', 'DRAFT', /^Untitled$/],
])('the header of %s reads %s and %s', (id, badge, text) => {
  const { control, wrapper } = connectToService();
  render(<ReleaseListItemMenuHeader item={control.releases().find((each) => each.id === id) as Release} />, {
    wrapper,
  });
  // `getByText` throws unless exactly one element matches, so this also shows that the badge
  // appears once.
  expect(screen.getByText(badge)).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
