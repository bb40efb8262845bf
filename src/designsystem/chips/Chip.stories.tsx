import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  action,
  CenterViewDecorator,
  placeholderPicture,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import { CrownOutlined } from '../icons';
import { Text } from '../text';
import { palette, spacing } from '../tokens';
import { Chip } from './Chip';

export default {
  title: 'DesignSystem/Chip',
  component: Chip,
  decorators: [CenterViewDecorator],
} satisfies Meta;

const onDismiss = action('on-dismiss');
const initials = { onDismiss, fallback: 'Hello world' };
const picture = { onDismiss, fallback: 'asd', imageUrl: placeholderPicture('chip') };
const crown = {
  name: 'Custom icon',
  isChecked: true,
  Icon: { Component: CrownOutlined, color: palette.warning[400] },
};
const large = { name: 'Large', size: 'lg' } as const;

const chips: ComponentProps<typeof Chip>[] = [
  { name: 'Default', ...picture, ...initials },
  { name: 'Checked', isChecked: true, ...initials },
  { name: 'Disabled & Checked', isDisabled: true, isChecked: true, ...initials },
  { name: 'Loading-checked', isDisabled: true, isLoading: true, isChecked: true, ...initials },
  crown,
  { name: 'Loading-not-checked', isLoading: true, ...initials },
  { name: 'Square', isRounded: false, ...initials },
  { name: 'Square', isRounded: false },
  { name: 'Error', isError: true },
  { name: 'Checked without image', isChecked: true, ...initials },
  { name: '', isChecked: false, ...initials },
  { name: 'No-fallback', isChecked: false, onDismiss },
  { name: 'Default', ...picture },
  { name: 'Default', ...picture },
  { ...large, isError: true, ...picture },
  { ...large, ...picture },
  { ...large, ...initials },
  { ...large, fallback: 'Hello world' },
  { ...crown, size: 'lg' },
];

const Chips = () => chips.map((chip, index) => <Chip key={index} {...chip} />);

export const All: StoryObj = {
  render: () => (
    <ScrollView style={styles.page}>
      <View style={styles.row}>
        <Text style={styles.heading}>Row</Text>
        <Chips />
      </View>
      <View style={styles.column}>
        <Text style={styles.heading}>Column</Text>
        <Chips />
      </View>
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  page: { alignSelf: 'stretch', margin: spacing.xs },
  heading: { width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs },
  column: { alignItems: 'center', gap: spacing.xs, marginTop: spacing.md },
});
