import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { importAssetStore, useImportedAssetsFromStore } from '#/core/pickedAssets';
import { ScreenName, type ScreenProps } from '#/foundation/navigation';

/** With nothing left to send, the screen makes way: for the channel that the files went to, or else by going back. */
export function useGoBackIfNoImportedAssets() {
  const navigation = useNavigation<ScreenProps<ScreenName>['navigation']>();
  const isFocused = useIsFocused();
  const isEmpty = useImportedAssetsFromStore().length === 0;
  const sentTo = useRef<string | null>(undefined);
  const isGone = useRef(false);

  useEffect(() => navigation.addListener('beforeRemove', () => (isGone.current = true)), [navigation]);
  useEffect(() => {
    // On coming back to the front, its own picks are in the store, but not yet drawn.
    if (importAssetStore.getState().importedAssets.length > 0 || !isFocused || isGone.current) return;
    if (sentTo.current)
      navigation.popTo(ScreenName.MessagesChannel, { channelId: sentTo.current, channelType: 'Project' });
    else navigation.goBack();
  }, [isEmpty, isFocused, navigation]);

  return function leaveFor(chatChannelId: string | null) {
    sentTo.current = chatChannelId;
  };
}
