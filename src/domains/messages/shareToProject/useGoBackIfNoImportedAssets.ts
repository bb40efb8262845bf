import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { resetImportAssets, useImportedAssetsFromStore } from '#/core/pickedAssets';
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
    if (!isEmpty || !isFocused || isGone.current) return;
    if (sentTo.current)
      navigation.popTo(ScreenName.MessagesChannel, { channelId: sentTo.current, channelType: 'Project' });
    else navigation.goBack();
  }, [isEmpty, isFocused, navigation]);

  return function leaveAfterSending(chatChannelId: string | null) {
    // What is picked by now belongs to another screen.
    if (isGone.current) return;
    sentTo.current = chatChannelId;
    resetImportAssets();
  };
}
