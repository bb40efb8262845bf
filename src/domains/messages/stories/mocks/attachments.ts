/*
 * Builds mock attachments and attachment actions from defaults, so that a story passes only the
 * fields it cares about. An attachment without a given type is TavroAudio, which the audio samples
 * in the conversation rely on; other kinds must set their own.
 */
import { mockBuilder } from '#/devtools/storyKit';
import type { Attachment, AttachmentAction } from '../../client/types';
import { AttachmentTypes } from '../../constants';
import { each, type Open } from './parts';

export const anAction = mockBuilder<Open<AttachmentAction>>({
  name: 'name',
  text: 'text',
  style: 'default',
  type: 'button',
  value: 'value',
});

export const anAttachment = mockBuilder<Open<Attachment>>({
  type: AttachmentTypes.TavroAudio,
  fallback: 'attachment-fb',
  pretext: 'attachment-pretext',
  author_name: 'attachment-author_name',
  ...each(['author_link', 'author_icon', 'title', 'text', 'image_url', 'thumb_url'], 'attachment'),
  ...each(['footer', 'footer_icon'], 'attachment'),
  actions: undefined,
  og_scrape_url: undefined,
  title_link: undefined,
  assetId: 'test_asset_id',
  timestamp: 11910,
  annotationCount: 333,
});
