/*
 * Draws the picked recipients as chips, followed by a text field for the next one, in a single
 * scroll area. It keeps no list of its own: a dismissed chip is reported through
 * `onRemoveSelectedUser`, and typed text goes straight into `search`.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { SearchText } from '#/core/search/useSearchText';
import { Chip } from '#/designsystem';
import type { Contact } from '../contacts/Contact';
import { RecipientInput } from '../people/RecipientInput';
import { recipientsStyle } from '../people/RecipientLine';

type Props = {
  selectedUsers: readonly Contact[];
  onRemoveSelectedUser: (contact: Contact) => void;
  search: SearchText;
  /**
   * The field is there only below this number. With 8 it goes away at the eighth chip, with 1 at
   * the first, and removing a chip brings it back.
   */
  limitChipValues: number;
  /**
   * Changes nothing but the placeholder here.
   */
  allowEmails: boolean;
};

export function InputWithUserChips({
  selectedUsers,
  onRemoveSelectedUser,
  search,
  limitChipValues,
  allowEmails,
}: Props) {
  // Lets the area scroll to its end whenever its content changes size, so the field stays in view
  // when chips wrap past the maximum height.
  const area = useRef<ScrollView>(null);
  const placeholder = allowEmails ? 'Type names or emails' : 'Type user names';
  return (
    <ScrollView
      ref={area}
      keyboardShouldPersistTaps="always"
      onContentSizeChange={() => area.current?.scrollToEnd()}
      style={styles.area}
      // Also at the limit they wrap: in one line most of eight names would lie beyond the screen's edge.
      contentContainerStyle={recipientsStyle}
    >
      {selectedUsers.map((user) => (
        <Chip
          key={user.userId}
          isChecked
          name={user.name}
          fallback={user.name}
          imageUrl={user.avatarUrl ?? undefined}
          onDismiss={() => onRemoveSelectedUser(user)}
        />
      ))}
      {selectedUsers.length < limitChipValues && (
        <RecipientInput
          placeholder={placeholder}
          value={search.searchValue}
          onChangeText={search.setSearchValue}
          autoCorrect={false}
          autoCapitalize="none"
          submitBehavior="submit"
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, maxHeight: 100 } });
