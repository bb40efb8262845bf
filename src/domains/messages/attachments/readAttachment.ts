import { isWebAddress } from '#/foundation/web/openOutside';
import type { Attachment } from '../client/types';

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
const count = (value: unknown) => (typeof value === 'number' && value >= 0 ? value : undefined);
const address = (value: unknown) => (isWebAddress(value) ? value : undefined);

/**
 * What the cards may rely on. Another member's client wrote the attachment and the service passes it on
 * unchanged, so any field can hold anything. What is of the wrong kind, or no web address, counts as missing.
 */
export function readAttachment(raw: Attachment | null): Attachment {
  if (!raw) return {};
  return {
    type: text(raw.type),
    state: text(raw.state),
    assetId: text(raw.assetId),
    assetName: text(raw.assetName),
    title: text(raw.title),
    title_link: text(raw.title_link),
    fallback: text(raw.fallback),
    file_size: count(raw.file_size),
    original_width: count(raw.original_width),
    original_height: count(raw.original_height),
    annotationCount: count(raw.annotationCount),
    previewUrl: address(raw.previewUrl),
    waveformUrl: address(raw.waveformUrl),
    thumbnailUrl: address(raw.thumbnailUrl),
    thumb_url: address(raw.thumb_url),
    giphy: raw.giphy && { original: { url: address(raw.giphy.original?.url) } },
    // These are only opened, and checked then.
    videoMessageWebmUrl: text(raw.videoMessageWebmUrl),
    sessionUrl: text(raw.sessionUrl),
    og_scrape_url: text(raw.og_scrape_url),
    actions: (Array.isArray(raw.actions) ? raw.actions : []).map((action) => ({
      name: text(action?.name) ?? '',
      value: text(action?.value) ?? '',
      text: text(action?.text) ?? '',
    })),
  };
}
