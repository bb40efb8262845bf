/*
 * Tests the way from a story file to the screen: `show` turns the file into stories, draws the
 * first in a `StoryArea` with its initial args and returns it for further checks. The cases cover
 * the merging of args and decorators, a story that throws, and feature flags that must stay out of
 * storage.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '#/designsystem';
import { FeatureFlagNames, useFF } from '#/identity';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';
import { ApolloMockedProviderDecorator, type Decorator } from '../storyKit';
import { storiesOf, type StoryFile } from './storiesOf';
import { StoryArea } from './StoryArea';

function show(file: StoryFile) {
  const [story] = storiesOf(file);
  render(<StoryArea story={story!} args={story!.initialArgs} />);
  return story!;
}

/**
 * Puts a name and brackets around the story, so that the text drawn tells the order of nesting.
 */
const within =
  (name: string): Decorator =>
  (Story) => (
    <Text>
      {name}(<Story />)
    </Text>
  );

test("a story's args replace its file's whole, and the last decorator lies outermost", () => {
  const story = show({
    default: {
      title: 'Group/Thing',
      component: (args: object) => <Text>{JSON.stringify(args)}</Text>,
      decorators: [within('A'), within('B')],
      args: { kept: 1, list: [1, 2] },
      argTypes: { kept: { control: 'number', min: 0 } },
    },
    WithABList: { args: { list: [3] }, argTypes: { kept: { min: 1 } } },
  });
  // The story's `[3]` takes the place of `[1, 2]`, while `kept` comes from the file.
  expect(screen.getByTestId('story')).toHaveTextContent('B(A({"kept":1,"list":[3]}))');
  // Unlike args, the settings of one arg type are merged singly: `min` goes from 0 to 1 and
  // `control` stays.
  expect(story).toMatchObject({ name: 'With AB List', argTypes: { kept: { control: 'number', min: 1 } } });
});

test('a story that throws says so in its own area', () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  show({
    default: { title: 'Thing' },
    Broken() {
      throw new Error('No such track');
    },
  });
  expect(screen.getByTestId('story-failure')).toHaveTextContent('Error: No such track');
});

test("a story's flags are not stored", async () => {
  const flag = FeatureFlagNames.DistributionEarnings;
  const Default = () => <Text>{useFF(flag) ? 'on' : 'off'}</Text>;
  show({
    default: {
      title: 'Thing',
      decorators: [ApolloMockedProviderDecorator],
      args: { featureFlags: { [flag]: true } },
    },
    Default,
  });
  // Without this wait, the storage could be read before the flag had been applied.
  await screen.findByText('on');
  expect(await LocalStorage.getItem(UserStorageKeyNames.FeatureFlags)).toBeNull();
});
