/*
 * Checks what CustomAttachment draws for many shapes of attachment, by the texts on the screen,
 * and what a press on them does. Tables cover the shapes, and separate tests cover a track whose
 * state changes and the buttons of a GIF. Opening an address is mocked, so the tests can tell
 * which ones got that far.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Image } from 'react-native';
import { EventIds, log } from '#/foundation/logging';
import { openURL } from '#/platform/links';
import type { Attachment } from '../client/types';
import { OwnChannelContext, type OwnChannel } from '../openChannel';
import { CustomAttachment } from './CustomAttachment';

jest.mock('#/platform/links', () => ({ openURL: jest.fn() }));

const Web = 'https://x.test/a';
/**
 * Ends in .webm, so that it meets the suffix test for a recording although it is no web address.
 */
const Script = 'javascript:alert(1)//.webm';

const wrapper = ({ children }: PropsWithChildren) => (
  <OwnChannelContext value={{ channel: { id: '' } } as OwnChannel}>{children}</OwnChannelContext>
);
/**
 * Takes unknown, so the tables can pass what the type forbids, such as null or an object as title.
 */
const show = (attachment: unknown, handleAction?: jest.Mock) =>
  render(<CustomAttachment attachment={attachment as Attachment} handleAction={handleAction} />, { wrapper });
/**
 * The pattern needs at least one character, so empty texts are left out of the list.
 */
const texts = () => screen.queryAllByText(/./).map((text) => text.children[0]);

beforeEach(() => {
  // Calls from earlier tests would otherwise be counted, and some tests compare the whole list of
  // calls.
  jest.clearAllMocks();
  jest.spyOn(log, 'warn').mockImplementation(() => {});
  jest.spyOn(log, 'error').mockImplementation(() => {});
  // Never answers, so pictures stay in their waiting state and no size arrives after a test has
  // ended.
  jest.spyOn(Image, 'getSize').mockImplementation(() => {});
});

// A size of 5400 reads as 5.40 KB, so a KB is 1000 bytes here. A size of 0 leaves the title alone,
// and a deleted file shows its notice instead of its 9 bytes. In the last row the link leads to a
// GIF, which is drawn without any text.
test.each([
  [{ type: 'Raw', title: 'Stems.zip', file_size: 5400 }, ['Stems.zip', '5.40 KB']],
  [{ type: 'Raw', title: 'Stems.zip', file_size: 0 }, ['Stems.zip']],
  [{ type: 'Text', fallback: 'Lyrics.txt' }, ['Lyrics.txt']],
  [{ type: 'TavroVideo', state: 'Deleted', title: 'Live', file_size: 9 }, ['Live', 'This file was deleted']],
  [{ type: 'TavroAudio', assetId: '1', assetName: 'Mix' }, ['Mix', '0 comments']],
  [{ type: 'TavroAudio', assetId: '1', title: 'Mix', annotationCount: 1 }, ['Mix', '1 comment']],
  [{ type: 'TavroAudio', assetId: '1', title: {}, annotationCount: {} }, ['0 comments']],
  [{ type: 'giphy', thumb_url: Web, giphy: {}, actions: 'send' }, ['Posted using /giphy']],
  [{ og_scrape_url: Web, title: 'Venue', title_link: Web }, ['Venue', Web]],
  [{ og_scrape_url: `${Web}/giphy.gif`, thumb_url: Web, title: 'Venue', title_link: Web }, []],
])('%j reads %j', (attachment, expected) => {
  show(attachment);
  expect(texts()).toEqual(expected);
});

test.each([
  null,
  'text',
  { type: 'Hologram', title: 'New' },
  { type: 'file', title: 'Plain' },
  { type: 'TavroAnnotation', state: 'Deleted', title: 'Note' },
  { type: 'TavroAudio', title: 'No asset' },
  { type: 'Raw', title: ['Stems'] },
  { type: 'TavroSession' },
  { type: 'TavroImage', previewUrl: 'file:///data/secret.png' },
  { type: 'giphy', thumb_url: 'content://contacts/1' },
  { og_scrape_url: Web, title: 'No link' },
])('%j draws nothing', (attachment) => {
  show(attachment);
  // An annotation renders null, while other attachments without a card leave an empty View. The
  // fallback object lets one check cover both.
  expect(screen.toJSON() ?? { children: null }).toMatchObject({ children: null });
});

test.each([
  ['link', (url: string) => ({ og_scrape_url: url, title: 'Open', title_link: Web })],
  ['session', (url: string) => ({ type: 'TavroSession', sessionUrl: url })],
  [
    'recording',
    (url: string) => ({ type: 'Raw', title: 'Open', state: 'Processing', videoMessageWebmUrl: url }),
  ],
])('a %s opens a web address and no other', (_, withAddress) => {
  for (const address of [Script, 'tavro://a.webm', `${Web}.webm`]) {
    show(withAddress(address));
    // Throws when no text matches, so the card must be drawn for a refused address too. After each
    // render, screen refers to the newest one.
    fireEvent.press(screen.getByText(/Open|Join Session/));
  }
  // The whole list is compared, so one call too many fails as well.
  expect(jest.mocked(openURL).mock.calls).toEqual([[`${Web}.webm`]]);
});

test('a track becomes playable when its message says so', () => {
  // The address is there from the start, so only the state can make the difference.
  const track = { type: 'TavroAudio', assetId: '1', title: 'Mix', previewUrl: Web };
  show({ ...track, state: 'Processing' });
  expect(screen.queryByRole('button', { name: 'Play' })).toBeNull();
  screen.rerender(<CustomAttachment attachment={{ ...track, state: 'Available' }} />);
  expect(screen.getByRole('button', { name: 'Play' })).toBeTruthy();

  fireEvent.press(screen.getByText('Mix'));
  expect(log.warn).toHaveBeenCalledWith(expect.any(String), EventIds.ChannelWithoutId);
});

test('a GIF offers its actions in reverse, and sends the one that is pressed', () => {
  const handleAction = jest.fn();
  const actions = ['send', 'shuffle', 'cancel'].map((value) => ({
    name: 'image_action',
    value,
    text: value,
  }));
  // The giphy data would bring the line "Posted using /giphy", but the actions take its place, so
  // the buttons are the only texts.
  show({ type: 'giphy', thumb_url: Web, giphy: {}, actions }, handleAction);
  expect(texts()).toEqual(['cancel', 'shuffle', 'send']);
  fireEvent.press(screen.getByText('shuffle'));
  expect(handleAction.mock.calls).toEqual([['image_action', 'shuffle']]);
});
