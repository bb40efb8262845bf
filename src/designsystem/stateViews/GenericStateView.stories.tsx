/*
 * Shows the generic state view with a control for each of its parts, and an optional text field
 * above it that raises the keyboard. The flat arguments are turned into the view's nested props
 * when the story renders.
 */
import { View } from 'react-native';
import { action, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { ColoredLibrary } from '#/domains/library/list/views/illustrations';
import { delayPromise } from '#/foundation/async';
import { NoConnection } from '../icons';
import { palette } from '../tokens';
import { GenericStateView } from './GenericStateView';
import { Input } from './stories/Input';

/**
 * Kept flat because each control edits a single value. The `with…` switches decide whether the
 * values beside them are passed on at all.
 */
const args = {
  withInput: true,
  title: 'The coolest title ever!',
  withIcon: true,
  isIconColored: true,
  iconColor: 'yellow',
  iconSize: 100,
  withLink: true,
  linkTitle: 'And this is a link',
  withSubTitle: true,
  subtitle: 'And the subtitles are a total brain blower!',
  withButton: true,
  buttonTitle: 'And this is a link',
};
type Args = typeof args;

export default {
  title: 'Core/Components/GenericStateView',
  component: GenericStateView,
  decorators: [CenterViewDecorator],
  args,
  argTypes: {
    withInput: { control: 'boolean' },
    title: { control: 'text' },
    withIcon: { control: 'boolean' },
    isIconColored: { control: 'boolean' },
    iconColor: { control: 'radio', options: ['default', palette.neutral[500], 'red', 'green', 'yellow'] },
    iconSize: { control: 'number' },
    withLink: { control: 'boolean' },
    linkTitle: { control: 'text' },
    withSubTitle: { control: 'boolean' },
    subtitle: { control: 'text' },
    withButton: { control: 'boolean' },
    buttonTitle: { control: 'text' },
  },
} satisfies Meta<Args>;

/**
 * The promise stays pending during the delay, which keeps the button busy long enough to be seen.
 */
async function load() {
  action('Something is loading...')();
  await delayPromise(1000);
  action('Successfully loaded!')();
  return true;
}

/**
 * The coloured illustration is given no `color`, so `iconColor` matters only when `isIconColored`
 * is off. There 'default' becomes `undefined`, and the view falls back to its own icon colour.
 */
const iconOf = ({ isIconColored, iconColor, iconSize: size }: Args) =>
  isIconColored
    ? { Component: ColoredLibrary, size }
    : { Component: NoConnection, size, color: iconColor === 'default' ? undefined : iconColor };

/**
 * A part that is switched off arrives as `undefined`, just as if a caller had left it out. With
 * `withButton` off, the view also changes its layout and centres its content.
 */
export const Default: StoryObj<Args> = {
  render: (set) => (
    <View style={{ flex: 1, alignSelf: 'stretch' }}>
      {set.withInput && <Input handleInputChange={() => {}} />}
      <GenericStateView
        title={set.title}
        icon={set.withIcon ? iconOf(set) : undefined}
        subtitle={set.withSubTitle ? set.subtitle : undefined}
        link={set.withLink ? { title: set.linkTitle, url: 'https://example.com' } : undefined}
        button={set.withButton ? { primary: { title: set.buttonTitle, onPress: load } } : undefined}
      />
    </View>
  ),
};
