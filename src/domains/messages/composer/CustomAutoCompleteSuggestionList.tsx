import { ScrollView, StyleSheet } from 'react-native';
import type { ChatUser } from '../client/types';
import { MessagesTheme } from '../model/MessagesTheme';
import { PeopleRowItem } from '../people/PeopleRowItem';

type Props = { data: ChatUser[]; onSelect: (user: ChatUser) => void };

const CustomAutoCompleteSuggestionItem = ({ user, onPress }: { user: ChatUser; onPress: () => void }) => (
  <PeopleRowItem title={user.name ?? ''} avatarUrl={user.avatarUrl} onPress={onPress} />
);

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
        <CustomAutoCompleteSuggestionItem key={user.id} user={user} onPress={() => onSelect(user)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { ...MessagesTheme.suggestionList, maxHeight: 250, flexGrow: 0 },
});
