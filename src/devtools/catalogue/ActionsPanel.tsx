import { View } from 'react-native';
import { Text } from '#/designsystem';
import { actionsStore, useActionsStore } from '../storyKit/action';
import { Panel } from './Panel';

export function ActionsPanel() {
  const { entries } = useActionsStore((state) => state);
  return (
    <Panel title="Actions" button={{ title: 'CLEAR', onPress: actionsStore.reset }}>
      {entries.length === 0 && <Text contrast="low">Nothing has been called yet.</Text>}
      {entries.map(({ id, name, values, count }) => (
        <View key={id} role="listitem">
          <Text>{count > 1 ? `${name} (${count})` : name}</Text>
          <Text size="sm" contrast="low">
            {values}
          </Text>
        </View>
      ))}
    </Panel>
  );
}
