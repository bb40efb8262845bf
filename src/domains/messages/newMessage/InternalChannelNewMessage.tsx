import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { palette, spacing, Text } from '#/designsystem';
import { ChatLoadingAndErrorView } from '../connection';
import type { Contact } from '../contacts/Contact';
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
      <View style={styles.header}>
        <Text style={styles.label}>To:</Text>
        <InputWithUserChips
          selectedUsers={selectedUsers}
          onRemoveSelectedUser={picker.onRemoveSelectedUser}
          search={picker.search}
          limitChipValues={picker.maxCountSelectedUser}
          allowEmails={allowInvitePhoneContacts}
        />
      </View>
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
  header: {
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    borderBottomWidth: 1,
    borderColor: palette.neutral[700],
    backgroundColor: palette.neutral[1000],
  },
  label: { marginTop: spacing.md },
  content: { flex: 1, backgroundColor: palette.neutral[1000] },
});
