/*
 * Draws an editor for each of the story's arg types that names a control, filled from the current
 * args, and hands each change to `setArg`.
 */
import { StyleSheet, View } from 'react-native';
import { spacing, Text } from '#/designsystem';
import { Panel } from '../Panel';
import type { Story } from '../storiesOf';
import { Editors } from './editors';
import type { StoryArgs } from './useStoryArgs';

export function ControlsPanel({ story, args, resets, setArg, reset }: StoryArgs & { story: Story }) {
  // Both forms of `control` come out flat: `{ control: 'number', min: 1 }` under `kept` becomes `{
  // name: 'kept', min: 1, type: 'number' }`. Settings inside an object `control` win over those
  // beside it.
  const controls = Object.entries(story.argTypes).flatMap(([name, { control, ...beside }]) =>
    control ? [{ name, ...beside, ...(typeof control === 'string' ? { type: control } : control) }] : [],
  );
  if (!story.takesArgs || controls.length === 0) {
    return (
      <Panel title="Controls">
        <Text contrast="low">This story has nothing to edit.</Text>
      </Panel>
    );
  }
  // A reset changes the key, so the editors mount anew and drop half-typed text. An edit leaves
  // `resets` alone, so the field keeps its focus.
  return (
    <Panel key={resets} title="Controls" button={{ title: 'RESET', onPress: reset }}>
      {controls.map(({ type, description, ...settings }) => {
        const { name } = settings;
        const Editor = Editors[type];
        return (
          <View key={name} style={styles.control}>
            <Text size="sm">
              {name}
              {!!description && <Text contrast="low">{` · ${description}`}</Text>}
            </Text>
            <Editor {...settings} value={args[name]} onChange={(value) => setArg(name, value)} />
          </View>
        );
      })}
    </Panel>
  );
}

const styles = StyleSheet.create({ control: { gap: spacing.xxs } });
