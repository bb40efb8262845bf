/*
 * Scripts the sample conversations for the message stories. A speaker function turns a text and
 * attachments into a line, small helpers build the attachments, and the two exported lists put
 * them in order. Lines are partial messages: ChannelScene adds ids and positions from their place
 * in the list, so moving a line moves its message.
 */
import { currentUserId, placeholderPicture, placeholderPortrait } from '#/devtools/storyKit';
import type { Attachment, ChatMessage } from '../client/types';
import { AttachmentStates, AttachmentTypes } from '../constants';
import { aChatUser, anAttachment, aReactionGroup, aReactionResponse } from './mocks';
import { atService, SampleAudio, SampleGifs, SamplePicture, SampleThumbnail, SampleVideo } from './samples';

export type Line = Partial<ChatMessage>;

/**
 * Makes the user once and returns a function, so that all lines of one speaker share the same user
 * object. first('With videos', teaser) gives that user, the text and one attachment.
 */
function speaker(id: string, name: string, portrait: number) {
  const user = aChatUser({ id, name, avatarUrl: placeholderPortrait(String(portrait)) });
  return (text = '', ...attachments: Attachment[]): Line => ({ user, text, attachments });
}

export const first = speaker('user-1', 'User 1', 5);
export const second = speaker('user-2', 'User 2', 11);
/**
 * Has the same id as the user in ChatDecorator's mock client, so these lines count as the member's
 * own.
 */
export const current = speaker(currentUserId, 'Current user', 2);

/**
 * group(2) gives { count: 2, sum_scores: 0 }; fields in more come last and win.
 */
export const group = (count: number, more?: object) => ({ count, sum_scores: 0, ...more });

/**
 * The groups and the latest reactions are set separately and not checked against each other, so a
 * caller has to keep them matching. Without latest, the list is empty.
 */
export const reacted = (
  line: Line,
  groups: Parameters<typeof aReactionGroup>[0],
  latest: string[] = [],
): Line => ({
  ...line,
  reaction_groups: aReactionGroup(groups),
  latest_reactions: latest.map((type) => aReactionResponse({ type })),
});

const { Available, Deleted } = AttachmentStates;
const { Giphy, Raw, TavroImage, TavroSessionLink, TavroVideo, Text } = AttachmentTypes;

/**
 * Returns a copy, so teaser itself stays available and can stand next to its deleted twin.
 */
const deleted = (attachment: Attachment) => ({ ...attachment, state: Deleted });

const video = (thumbnailUrl: string) =>
  anAttachment({
    type: TavroVideo,
    state: Available,
    title: 'Video title',
    thumbnailUrl,
    previewUrl: SampleVideo,
  });
const image = (title: string) => anAttachment({ type: TavroImage, title, previewUrl: SamplePicture });
/**
 * The default size is 1024 × 1024 bytes, or 1 MiB; rawFile passes ten times that.
 */
const file = (type: string, title: string, file_size = 1_048_576) =>
  anAttachment({ type, state: Available, title, file_size });
/**
 * Sets no type, and so relies on the TavroAudio default of anAttachment.
 */
const audio = (title: string, assetId = '1234') =>
  anAttachment({ state: Available, assetId, title, previewUrl: SampleAudio });

const Website = 'https://example.com/news';
const LongAddress = 'https://example.com/news/2023/how-to-mix-a-whole-record-in-a-small-room';

/**
 * Clears the type explicitly, or the link would pass for audio by that same default.
 */
const link = (address: string) =>
  anAttachment({
    type: undefined,
    thumb_url: placeholderPicture('website'),
    og_scrape_url: address,
    title: 'Website name',
    title_link: address,
  });
const typedGif = (thumb_url: string) => anAttachment({ type: Giphy, thumb_url, giphy: {} });
/**
 * Overrides part of a link: the scraped address and the thumbnail are the GIF, while the title
 * leads to Website.
 */
const gifLink = (address: string) => ({
  ...link(address),
  thumb_url: address,
  title: 'GIF test',
  title_link: Website,
});
const session = anAttachment({ type: TavroSessionLink, sessionUrl: atService('/rooms/demo-band') });

const teaser = video(SampleThumbnail);
const textFile = file(Text, 'Text file title');
const rawFile = file(Raw, 'Raw file title', 10_485_760);
const longFile = file(Text, 'ABCDEFGHIJKLMOPQRSTUVWXYZ_ABCDEFGHIJKLMOPQRSTUVWXYZ');
const longTrack = audio('Very very very very very very long track title');

const theirLink = second(`You should have a look to this HTML link: ${Website}`, link(Website));
const ownVideo = current('', video(placeholderPicture('video')));
const ownLink = current(`Check this: ${LongAddress}`, link(LongAddress));

/**
 * Covers each kind of attachment from both sides, with deleted versions on the others' side and
 * several lines in a row by one speaker.
 */
export const AllAttachments = [
  first('With videos', teaser, deleted(teaser)),
  second('With images', image('Image title 1'), deleted(image('Image title 2'))),
  first('With files', textFile, deleted(textFile), rawFile, deleted(rawFile)),
  second(
    'With audio',
    audio('Track title'),
    deleted(audio('Very very very very very very long title', '1235')),
  ),
  first("Let's start a video session"),
  first('', session),
  theirLink,
  second('', typedGif(SampleGifs.bars)),
  second(SampleGifs.bars, gifLink(SampleGifs.bars)),
  current('Seems great!'),
  current('What about on this side of the user?'),
  ownVideo,
  current('', image('Image title 1')),
  current('With a lot of crazy files and a long text to present them!', longFile, longTrack),
  current('', session),
  ownLink,
  current('', typedGif(SampleGifs.pulse)),
  current(SampleGifs.pulse, gifLink(SampleGifs.pulse)),
];

/**
 * Gives each message at most one attachment and leaves out the deleted ones.
 */
export const SingleAttachments = [
  first('With videos', teaser),
  second('With images', image('Image title 1')),
  second('With audio', audio('Track title')),
  theirLink,
  ownVideo,
  current('', longFile),
  current('', longTrack),
  ownLink,
];
