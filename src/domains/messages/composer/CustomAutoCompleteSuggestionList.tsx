import { ScrollView, StyleSheet } from 'react-native';
import { palette } from '#/designsystem';
import type { ChatUser } from '../client/types';
import { PeopleRowItem } from '../people/PeopleRowItem';

type Props = { data: ChatUser[]; onSelect: (user: ChatUser) => void };

export function CustomAutoCompleteSuggestionList({ data, onSelect }: Props) {
  if (data.length === 0) return null;
  return (
    <ScrollView
      role="group"
      aria-label="People to mention"
      keyboardShouldPersistTaps="always"
      style={styles.list}
    >
      {data.map((user) => (
        <PeopleRowItem
          key={user.id}
          title={user.name ?? ''}
          avatarUrl={user.avatarUrl}
          onPress={() => onSelect(user)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 250, flexGrow: 0, borderBottomWidth: 1, borderColor: palette.neutral[800] },
});
