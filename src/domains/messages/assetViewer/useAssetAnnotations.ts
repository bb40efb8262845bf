/*
 * Collects the comments on one track of a channel and keeps them current. A search gives the base,
 * channel events add to it, and a recovered connection starts the search over. The hook then
 * merges in the channel's loaded messages, drops deleted ones and sorts the rest.
 */
import { useEffect, useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { Channel, ChatClient, ChatEvent, ChatMessage } from '../client/types';
import { useChannelState, useChatClient } from '../connection';
import { AttachmentTypes, ChannelEvents } from '../constants';
import { mergeComments, oldestFirst, onlyAnnotationsForAsset } from './comments';

type Search = { isLoading: boolean; hasError: boolean; found: readonly ChatMessage[] };

const Changes = [
  ChannelEvents.MessageNewEvent,
  ChannelEvents.MessageUpdatedEvent,
  'reaction.new',
  'reaction.deleted',
  'reaction.updated',
] as const;

async function searchComments(client: ChatClient, { cid }: Channel, assetId: string) {
  const results = await client.search(
    { cid },
    { 'attachments.type': AttachmentTypes.TavroAnnotation },
    { limit: 500, sort: { created_at: -1 } },
  );
  // The query selects by attachment type alone, so its 500 newest hits cover all the channel's
  // tracks; this keeps those of one.
  return onlyAnnotationsForAsset(
    results.map(({ message }) => message),
    assetId,
  );
}

/** Searches, and again whenever events may have been missed. What is heard while a search runs is not lost to its answer. */
function followComments(
  client: ChatClient,
  channel: Channel,
  assetId: string,
  report: (search: Search) => void,
) {
  let state: Search = { isLoading: true, hasError: false, found: [] };
  let heard: ChatMessage[] = [];
  // Numbers the searches so that only the latest may report. If search 2 starts while 1 is
  // running, `turn` is 2 and the late answer of 1 is dropped.
  let turn = 0;
  const change = (changes: Partial<Search>) => report((state = { ...state, ...changes }));

  async function search() {
    const ownTurn = ++turn;
    heard = [];
    try {
      const answer = await searchComments(client, channel, assetId);
      // The answer replaces `found`, so comments that it no longer has disappear. `heard` goes in
      // last, and so wins when a message has the same revision in both.
      if (ownTurn === turn)
        change({ isLoading: false, hasError: false, found: mergeComments(answer, heard) });
    } catch (error) {
      if (ownTurn !== turn) return;
      const message = 'Failed to get annotations for asset on chat channel';
      const extraInfos = { channel: channel.cid, asset: assetId };
      log.error(message, EventIds.AssetAnnotationsForChatChannelInaccessibleError, error, extraInfos);
      // Comments that are already on screen stay.
      if (state.isLoading) change({ isLoading: false, hasError: true });
    }
  }

  function hear({ message }: ChatEvent) {
    const comments = onlyAnnotationsForAsset(message ? [message] : [], assetId);
    // Events of other messages in the channel end here and cause no render.
    if (comments.length === 0) return;
    heard = mergeComments(heard, comments);
    // Reported at once, even during a search; `heard` keeps the same comments for merging into the
    // answer.
    change({ found: mergeComments(state.found, comments) });
  }

  const subscriptions = [
    ...Changes.map((type) => channel.on(type, hear)),
    client.on('connection.recovered', () => void search()),
  ];
  void search();
  return () => {
    // Outdates a search that is still running, so it can't report after the cleanup.
    turn++;
    subscriptions.forEach((unsubscribe) => unsubscribe());
  };
}

function useAnnotationMessagesForAsset(client: ChatClient | undefined, channel: Channel, assetId: string) {
  const [search, setSearch] = useState<Search>({ isLoading: true, hasError: false, found: [] });
  useEffect(
    () => (client ? followComments(client, channel, assetId, setSearch) : undefined),
    [client, channel, assetId],
  );
  return search;
}

/** The channel's own loaded messages join what was found: among them are the comments not yet sent. */
export function useAssetAnnotations(assetId: string, channel: Channel) {
  const { found, ...status } = useAnnotationMessagesForAsset(useChatClient().chatClient, channel, assetId);
  const messages = useChannelState(channel, ({ timeline, deletedIds }) => {
    const all = mergeComments(found, onlyAnnotationsForAsset(timeline.messages, assetId));
    // `Changes` lists no deletion event, so a deleted comment may still be in `found`; this filter
    // is what takes it off the list.
    return oldestFirst(all.filter(({ id }) => !deletedIds.has(id)));
  });
  return { ...status, messages };
}
