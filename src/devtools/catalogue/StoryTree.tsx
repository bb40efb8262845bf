/*
 * Shows the stories as a tree of folding groups, made from the slashes in their titles. `Branch`
 * splits its stories at one depth into groups and leaves, and an open `Group` draws another
 * `Branch` one level deeper, until the titles end. Each group holds whether it is open, while the
 * selection belongs to the owner.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { palette, spacing, Text, TouchableBackgroundColor } from '#/designsystem';
import type { Story } from './storiesOf';

type Props = { stories: Story[]; selected: Story; onSelect(id: string): void };
type BranchProps = Props & { depth: number };

/**
 * For 'Group/Thing', depth 0 gives 'Group', depth 1 gives 'Thing' and depth 2 gives `undefined`,
 * which makes the story a leaf there.
 */
const groupAt = (story: Story, depth: number) => story.title.split('/')[depth];
const indented = (depth: number) => [styles.row, { paddingLeft: spacing.md + depth * spacing.sm }];

function Group({ name, ...branch }: BranchProps & { name: string }) {
  // Read at mount only: a group around the selected story starts open, and a later selection opens
  // no other. Stories are compared by identity, so `selected` must be an object from `stories`.
  const [isOpen, setIsOpen] = useState(branch.stories.includes(branch.selected));
  return (
    <>
      <TouchableBackgroundColor
        aria-label={name}
        aria-expanded={isOpen}
        pressedColor={palette.neutral[800]}
        onPress={() => setIsOpen(!isOpen)}
        style={indented(branch.depth)}
      >
        <Text contrast="low" style={isOpen && styles.turned}>
          ›
        </Text>
        <Text size="sm" numberOfLines={1} style={styles.group}>
          {name}
        </Text>
      </TouchableBackgroundColor>
      {isOpen && <Branch {...branch} depth={branch.depth + 1} />}
    </>
  );
}

function Branch({ stories, ...rest }: BranchProps) {
  const { depth, selected, onSelect } = rest;
  // The empty array drops stories whose title has ended, and the set keeps each name once, in
  // order of first appearance.
  const groups = new Set(stories.flatMap((story) => groupAt(story, depth) ?? []));
  const leaves = stories.filter((story) => !groupAt(story, depth));
  return (
    <>
      {[...groups].map((name) => (
        <Group
          key={name}
          name={name}
          stories={stories.filter((each) => groupAt(each, depth) === name)}
          {...rest}
        />
      ))}
      {leaves.map((story) => (
        <TouchableBackgroundColor
          key={story.id}
          role="link"
          testID={story.id}
          aria-selected={story === selected}
          defaultColor={story === selected ? palette.neutral[800] : undefined}
          pressedColor={palette.neutral[800]}
          onPress={() => onSelect(story.id)}
          style={indented(depth)}
        >
          <Text size="sm" color={story === selected ? palette.primary[300] : palette.neutral[400]}>
            {story.name}
          </Text>
        </TouchableBackgroundColor>
      ))}
    </>
  );
}

export const StoryTree = (props: Props) => (
  <ScrollView role="navigation" aria-label="Stories">
    <Branch {...props} depth={0} />
  </ScrollView>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingRight: spacing.xs,
  },
  group: { flexShrink: 1, fontWeight: '500' },
  turned: { transform: [{ rotate: '90deg' }] },
});
