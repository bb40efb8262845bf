import { createContext, use, type PropsWithChildren } from 'react';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import type { Channel, ChatMessage, MessageAnswer, MessageInput } from '../client/types';
import { useOwnChannel } from '../openChannel';
import { draftKeyOf, startEditing } from './drafts';

export type HandleSendMessage = (cid: string, message: MessageInput) => Promise<Partial<MessageAnswer>>;

type Props = {
  /** The message whose thread is shown. */
  parentId?: string;
  /** In place of the usual send request. It takes the picked library tracks itself, if it wants them. */
  handleSendMessage?: HandleSendMessage;
};

export type Composer = Props & {
  channel: Channel;
  draftKey: string;
  startEditing: (message: ChatMessage) => void;
};

const ComposerContext = createContext<Composer | undefined>(undefined);

/** Says where the input below it writes to. What is typed lies in a store, so typing redraws nothing around the input. */
export function ComposerProvider({ parentId, handleSendMessage, children }: PropsWithChildren<Props>) {
  const { channel } = useOwnChannel();
  const assetId = useViewedAsset()?.id;
  const draftKey = draftKeyOf(channel.cid, parentId, assetId);
  const composer: Composer = {
    channel,
    parentId,
    handleSendMessage,
    draftKey,
    startEditing: (message) => startEditing(draftKey, message),
  };
  return <ComposerContext value={composer}>{children}</ComposerContext>;
}

export function useComposer() {
  const composer = use(ComposerContext);
  if (!composer) throw new Error('A composer needs a ComposerProvider around it');
  return composer;
}
