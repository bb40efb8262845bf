import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import { useChannelState } from '../connection';
import { useComposer } from './ComposerProvider';
import { stopEditing, useDraft } from './drafts';
import { useWaitingItems } from './useWaitingItems';

/** Lets the menu from which an edit was chosen give the focus back first. */
const FocusDelayMs = 100;

export function useExpandedMessageInput() {
  const { channel, draftKey } = useComposer();
  const { hasText, editedId } = useDraft(draftKey, ({ text, editing }) => ({
    hasText: text !== '',
    editedId: editing?.message.id,
  }));
  const hasContent = useWaitingItems().amountOfItems > 0 || hasText || Boolean(editedId);
  const isInAssetViewer = Boolean(useViewedAsset());

  // Only the focus opens an empty composer: had the touch done it already, the field would have moved from under the
  // finger before the browser could focus it. From the first letter on, its content decides.
  const [wasFocused, setWasFocused] = useState(false);
  if (wasFocused && hasContent) setWasFocused(false);

  const textInputRef = useRef<TextInput>(null);
  useEffect(() => {
    if (!editedId) return undefined;
    const timer = setTimeout(() => textInputRef.current?.focus(), FocusDelayMs);
    return () => clearTimeout(timer);
  }, [editedId]);

  const isEditedGone = useChannelState(channel, ({ deletedIds }) => !!editedId && deletedIds.has(editedId));
  useEffect(() => {
    if (isEditedGone) stopEditing(draftKey);
  }, [isEditedGone, draftKey]);

  return {
    onFocus: () => setWasFocused(true),
    shouldShowExpandedMessageInput: wasFocused || hasContent || isInAssetViewer,
    textInputRef,
    isUserEditingMessage: Boolean(editedId),
  };
}
