/*
 * Shows a button group under the element it last reported, so a press can be seen to arrive.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { Text } from '../text';
import { ButtonGroup } from './ButtonGroup';

function ButtonGroupStory({ nbElements }: { nbElements: number }) {
  // Starts at 0, the element that is marked as the default below.
  const [selected, setSelected] = useState(0);
  // Built anew on each render, so after a press the group receives an equal list but not the same
  // one.
  const elements = Array.from({ length: nbElements }, (_, element) => ({
    element,
    displayValue: `Button ${element}`,
    isDefault: element === 0,
  }));
  return (
    <View style={{ flex: 1, padding: 30 }}>
      <Text>{selected}</Text>
      <ButtonGroup elements={elements} onSelect={setSelected} />
    </View>
  );
}

export default {
  title: 'DesignSystem/ButtonGroup',
  component: ButtonGroupStory,
  decorators: [CenterViewDecorator],
} satisfies Meta;

export const Default: StoryObj = { args: { nbElements: 3 } };
