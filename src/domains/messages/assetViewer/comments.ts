import type { ChatMessage } from '../client/types';
import { AttachmentTypes } from '../constants';

export const onlyAnnotationsForAsset = (messages: readonly ChatMessage[], assetId: string) =>
  messages.filter(({ attachments }) =>
    attachments.some((one) => one.type === AttachmentTypes.TavroAnnotation && one.assetId === assetId),
  );

/** Of two copies of a message the newer holds, in whichever order they came; of equal ones, the later. */
export function mergeComments(...lists: (readonly ChatMessage[])[]) {
  const byId = new Map<string, ChatMessage>();
  for (const message of lists.flat()) {
    const known = byId.get(message.id);
    if (!known || message.revision >= known.revision) byId.set(message.id, message);
  }
  return [...byId.values()];
}

const isUnsent = ({ status }: ChatMessage) => Number(status !== 'received');
const timeOf = ({ created_at }: ChatMessage) => Date.parse(created_at) || 0;

/** Unsent ones stand last, whatever the device's clock says. */
export const oldestFirst = (messages: readonly ChatMessage[]) =>
  [...messages].sort((a, b) => isUnsent(a) - isUnsent(b) || timeOf(a) - timeOf(b));
