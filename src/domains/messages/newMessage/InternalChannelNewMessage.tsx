import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { palette } from '#/designsystem';
import { ChatLoadingAndErrorView } from '../connection';
import type { Contact } from '../contacts/Contact';
import { RecipientLine } from '../people/RecipientLine';
import { InputWithUserChips } from './InputWithUserChips';
import { MessageChannelContent } from './MessageChannelContent';
import { useRecipientPicker } from './useRecipientPicker';

type Props = {
  allowInvitePhoneContacts: boolean;
  /** It only collects people, and opens no chat with them. */
  isInvitingToProject?: boolean;
  /** What stands at the bottom. */
  render?: (picked: { selectedUsers: readonly Contact[] }) => ReactNode;
};

/** Only the middle gives way while the network is gone, so that who was picked and what was typed are still there after it. */
export function InternalChannelNewMessage({
  allowInvitePhoneContacts,
  isInvitingToProject = false,
  render,
}: Props) {
  const picker = useRecipientPicker({ isInvitingToProject });
  const { selectedUsers } = picker;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <RecipientLine>
        <InputWithUserChips
          selectedUsers={selectedUsers}
          onRemoveSelectedUser={picker.onRemoveSelectedUser}
          search={picker.search}
          limitChipValues={picker.maxCountSelectedUser}
          allowEmails={allowInvitePhoneContacts}
        />
      </RecipientLine>
      <View {...picker.search.resultsProps} style={styles.content}>
        <ChatLoadingAndErrorView>
          <MessageChannelContent picker={picker} allowInvitePhoneContacts={allowInvitePhoneContacts} />
        </ChatLoadingAndErrorView>
      </View>
      {render?.({ selectedUsers })}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[900] },
  content: { flex: 1, backgroundColor: palette.neutral[1000] },
});
