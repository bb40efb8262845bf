import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useViewedAsset } from '../annotations/ViewedAssetContext';
import { useComposer } from './ComposerProvider';
import { useDraft } from './drafts';
import { useWaitingItems } from './useWaitingItems';

/** Lets the menu from which an edit was chosen give the focus back first. */
const FocusDelayMs = 100;

export function useExpandedMessageInput() {
  const { draftKey } = useComposer();
  const { hasText, editedId } = useDraft(draftKey, ({ text, editing }) => ({
    hasText: text !== '',
    editedId: editing?.message.id,
  }));
  const hasContent = useWaitingItems().amountOfItems > 0 || hasText || Boolean(editedId);
  const isInAssetViewer = Boolean(useViewedAsset());

  // A touch opens an empty composer; from the first letter on, its content decides.
  const [wasTouched, setWasTouched] = useState(false);
  if (wasTouched && hasContent) setWasTouched(false);

  const textInputRef = useRef<TextInput>(null);
  useEffect(() => {
    if (!editedId) return undefined;
    const timer = setTimeout(() => textInputRef.current?.focus(), FocusDelayMs);
    return () => clearTimeout(timer);
  }, [editedId]);

  return {
    onTouchEnd: () => setWasTouched(true),
    shouldShowExpandedMessageInput: wasTouched || hasContent || isInAssetViewer,
    textInputRef,
    isUserEditingMessage: Boolean(editedId),
  };
}
