import { ScrollView, StyleSheet } from 'react-native';
import type { ChatUser } from '../client/types';
import { MessagesTheme } from '../MessagesTheme';
import { PeopleRowItem } from '../people/PeopleRowItem';

type Props = { data: ChatUser[]; onSelect: (user: ChatUser) => void };

type ItemProps = { itemProps: ChatUser; onPress: () => void };

const CustomAutoCompleteSuggestionItem = ({ itemProps: { name = '', avatarUrl }, onPress }: ItemProps) => (
  <PeopleRowItem title={name} avatarUrl={avatarUrl} onPress={onPress} />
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
        <CustomAutoCompleteSuggestionItem key={user.id} itemProps={user} onPress={() => onSelect(user)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Short of room it gives way before the field does, down to one person.
  list: { ...MessagesTheme.suggestionList, minHeight: 60, maxHeight: 250, flexGrow: 0, flexShrink: 100 },
});
